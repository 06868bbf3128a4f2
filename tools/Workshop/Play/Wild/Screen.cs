using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace Workshop.Play.Wild;

/// <summary>What a player sees and could tap now.</summary>
internal static class Screen
{
    private const float Reach = 300;

    private static readonly UiLayer[] Layers = Enum.GetValues<UiLayer>();

    public static UIModule Windows => GameFrameEntry.GetModule<UIModule>();

    /// <summary>Rings are thrown here.</summary>
    public static RingManager? Rings => RingManager.Instance;

    /// <summary>Objects can be picked, or rings thrown: the level goes on, and nothing covers the board.</summary>
    public static bool CanPlay =>
        GameControl.I.GameState == GameState.Gaming && (Rings is not null || Models.Get<SlotItemModel>().Cantouch) && !App.IsSuspended && UiRoot.At(new Vector2(View.Width, View.Height) / 2) is null;

    /// <summary>On the board, not in the row. At home there are none.</summary>
    public static IReadOnlyList<Item> Board => Stage.Find("container")?.All<Item>() ?? [];

    /// <summary>The objects that can be picked, and where to tap them. What others cover is not among them.</summary>
    public static List<(Item Item, Vector2 Place)> Pickable()
    {
        var camera = Stage.First<Camera>()!;
        var found = new List<(Item, Vector2)>();
        foreach (var item in Board)
        {
            if (item.State != ItemState.Normal)
                continue;
            var seen = camera.ToScreen(item.Body.Bounds.Center);
            var place = new Vector2(seen.X, seen.Y);
            if (Physics.Cast(camera.RayAt(place), Reach, 1u << Consts.LAYER_ITEMS, out var hit) && hit.Node == item.Node)
                found.Add((item, place));
        }
        return found;
    }

    /// <summary>Whether the play screen asks for these numbers of objects.</summary>
    public static bool PlatesShow(IEnumerable<int> wanted) => UiRoot.Of(UiLayer.UIMain).Named<UiNode>("PnlTarget") is not { } plate
        || plate.All<Label>().Where(label => label.Name == "TxtNum").Select(label => label.Text).Order().SequenceEqual(wanted.Select(count => $"{count}").Order());

    /// <summary>What takes taps. The buttons around a board that can't be played help nobody.</summary>
    public static List<Button> Buttons()
    {
        var canPlay = CanPlay;
        var found = new List<Button>();
        foreach (var layer in Layers)
            if (layer != UiLayer.UIMain || canPlay || Windows.GetUI<GamePlayUI>() is null && Windows.GetUI<RingPlayUI>() is null)
                found.AddRange(UiRoot.Of(layer).All<Button>().Where(button => button.Interactable && Pilot.WhyNotTappable(button) is null));
        return found;
    }

    /// <summary>The window or screen it belongs to, and its own name.</summary>
    public static string NameOf(Node element)
    {
        var window = element;
        while (window.Parent is { Parent: not null } above)
            window = above;
        return $"{window.Name}/{element.Name}";
    }
}
