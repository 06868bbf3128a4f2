using System.Numerics;
using System.Text.RegularExpressions;
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Content;
using Diorama.Ui;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis.UI;

public static partial class UITool
{
    private const string Game = "Ternalis";
    private const int LongestName = 10;
    private const int LongestChineseName = 6;

    public static void ShowInterst()
    {
        if (GameControl.I.SceneState == SceneState.Game)
            Windows.Show<GameMaskUI>();
        AdsManager.Instance.ShowInterst(true);
    }

    public static void ShowInterstNoPause() => AdsManager.Instance.ShowInterstNew(Game, false);

    public static UiNode uiCanvas => Windows.UIRoot;

    public static void ChangeToCanvas() => FUIManager.Instance.CloseAll(); // so that the other windows are visible again

    public static void ChangeToToolkit(bool flag) { } // package windows share the screen with all others

    /// <summary>Moves a window above package windows.</summary>
    public static void ShowCanvasPanelInToolkitCamera(BaseUI window, float scale)
    {
        window.MoveTo(EUINode.UIPopup);
        Scale().Watch(window.GetType().Name);

        async Task Scale()
        {
            await window.Await();
            // Scale the parent, because animations change the window's own scale.
            if (!window.IsClosing && window.transform.Parent is { } place)
                place.LocalScale = new Vector3(scale);
        }
    }

    /// <summary>Same, for callers that have the transform of an open window.</summary>
    public static void ShowCanvasPanelInToolkitCamera(UiNode panel, float scale)
    {
        // The parent is the window's place, which has its name.
        if (Windows.GetUI(panel.Parent?.Name ?? "") is { } window)
            ShowCanvasPanelInToolkitCamera(window, scale);
    }

    public static void FOpenBoxUI(List<PropData> prizes)
    {
        NLogger.Log("propDatas");
        ShowCanvasPanelInToolkitCamera(CollecBoxUI.Open(isLevelChest: true, prizes), 1);
    }

    public static Sprite ToSprite(Texture texture, float width, float height) =>
        new(texture, width == 0 || height == 0 ? new Area(0, 0, texture.Width, texture.Height) : new Area(0, 0, width, height), new Vector2(0.5f));

    /// <summary>Also true for incomplete numbers while typing, such as a single sign or point.</summary>
    public static bool IsNumStr(string text) => Number().IsMatch(text);

    public static string ToEllipsis(string text)
    {
        // Chinese characters are about twice as wide as Latin letters.
        var longest = LangModule.LangTypeStatic == ELangType.ZH_CN && text.Any(letter => letter >= '一') ? LongestChineseName : LongestName;
        if (text.Length <= longest)
            return text;
        // Don't cut an emoji in half.
        return text[..(char.IsHighSurrogate(text[longest - 1]) ? longest - 1 : longest)] + "...";
    }

    public static bool MatchTest(string search, string name) => name.Contains(search, StringComparison.OrdinalIgnoreCase);

    /// <summary>Empties the list and returns its elements in random order.</summary>
    public static List<T> RandomList<T>(List<T> list)
    {
        List<T> taken = [.. list];
        Rng.Game.Shuffle(taken);
        list.Clear();
        return taken;
    }

    [GeneratedRegex(@"^-?\d*\.*\d{0,3}\z")]
    private static partial Regex Number();
}
