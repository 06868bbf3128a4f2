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

/// <summary>Small things that several windows need: breaks for advertising, names and lists.</summary>
public static partial class UITool
{
    private const string Game = "Ternalis";
    private const int LongestName = 10;
    private const int LongestChineseName = 6;

    /// <summary>A short break that holds the level.</summary>
    public static void ShowInterst()
    {
        if (GameControl.I.SceneState == SceneState.Game)
            Windows.Show<GameMaskUI>();
        AdsManager.Instance.ShowInterst(true);
    }

    public static void ShowInterstNoPause() => AdsManager.Instance.ShowInterstNew(Game, false);

    /// <summary>The root of all windows.</summary>
    public static UiNode uiCanvas => Windows.UIRoot;

    /// <summary>Leaves the windows of packages: the others are seen again.</summary>
    public static void ChangeToCanvas() => FUIManager.Instance.CloseAll();

    /// <summary>A window of a package is about to open. It shares the screen with all others, so nothing has to make way.</summary>
    /// <param name="flag">Not read.</param>
    public static void ChangeToToolkit(bool flag) { }

    /// <summary>Lifts a window above those of packages.</summary>
    public static void ShowCanvasPanelInToolkitCamera(BaseUI window, float scale)
    {
        window.MoveTo(EUINode.UIPopup);
        Scale().Watch(window.GetType().Name);

        async Task Scale()
        {
            await window.Await();
            // The window's own scale belongs to its animations.
            if (!window.IsClosing && window.transform.Parent is { } place)
                place.LocalScale = new Vector3(scale);
        }
    }

    /// <summary>Gives prizes out of a chest, above all windows.</summary>
    public static void FOpenBoxUI(List<PropData> prizes)
    {
        NLogger.Log("propDatas");
        ShowCanvasPanelInToolkitCamera(CollecBoxUI.Open(isLevelChest: true, prizes), 1);
    }

    /// <param name="width">0, like the height: all of the texture.</param>
    public static Sprite ToSprite(Texture texture, float width, float height) =>
        new(texture, width == 0 || height == 0 ? new Area(0, 0, texture.Width, texture.Height) : new Area(0, 0, width, height), new Vector2(0.5f));

    /// <summary>True also for the beginning of a number, like a single sign or point, as it appears while typing.</summary>
    public static bool IsNumStr(string text) => Number().IsMatch(text);

    /// <summary>Cuts a name that is too long for a list.</summary>
    public static string ToEllipsis(string text)
    {
        // Chinese characters are about twice as wide as Latin letters.
        var longest = LangModule.LangTypeStatic == ELangType.ZH_CN && text.Any(letter => letter >= '一') ? LongestChineseName : LongestName;
        if (text.Length <= longest)
            return text;
        // Half an emoji would be no letter at all.
        return text[..(char.IsHighSurrogate(text[longest - 1]) ? longest - 1 : longest)] + "...";
    }

    public static bool MatchTest(string search, string name) => name.Contains(search, StringComparison.OrdinalIgnoreCase);

    /// <summary>Takes everything out of the list, in any order.</summary>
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
