/*
 * Asks the running game what a player could do at this moment: whether the board takes taps, which
 * items lie open, and which buttons react. No game state is kept here, so a result may be outdated
 * after the next frame. Rules and WayBack use CanPlay and Buttons to tell play from a dead end.
 */
using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace Workshop.Play.Wild;

/// <summary>Finds what a player can see and tap.</summary>
internal static class Screen
{
    private static readonly UiLayer[] Layers = Enum.GetValues<UiLayer>();

    public static RingManager? Rings => RingManager.Instance; // null outside ring levels

    public static bool CanPlay =>
        GameControl.I.GameState == GameState.Gaming && (Rings is not null || Slots.Cantouch) && !App.IsSuspended && UiRoot.At(new Vector2(View.Width, View.Height) / 2) is null;

    public static IReadOnlyList<Item> Board => Stage.Find("container")?.All<Item>() ?? []; // without the row; empty at home

    public static List<(Item Item, Vector2 Place)> Pickable()
    {
        var camera = GameHelper.GetMainCamera()!;
        var found = new List<(Item, Vector2)>();
        foreach (var item in Board)
        {
            if (item.State != ItemState.Normal)
                continue;
            // Only the centre of the bounds is tried, so an item covered there is left out even if
            // its edge can be seen.
            var seen = camera.ToScreen(item.Body.Bounds.Center);
            var place = new Vector2(seen.X, seen.Y);
            if (Eyes.ItemAt(camera, place) == item)
                found.Add((item, place));
        }
        return found;
    }

    /// <summary>
    /// Both sides are sorted as text, so plates 3 and 12 match the wanted 12 and 3, but a missing
    /// or repeated number doesn't. Without a plate the answer is true.
    /// </summary>
    public static bool PlatesShow(IEnumerable<int> wanted) => UiRoot.Of(UiLayer.UIMain).Named<UiNode>("PnlTarget") is not { } plate
        || plate.All<Label>().Where(label => label.Name == "TxtNum").Select(label => label.Text).Order().SequenceEqual(wanted.Select(count => $"{count}").Order());

    // Without those around a blocked board, since they don't help.
    public static List<Button> Buttons()
    {
        var canPlay = CanPlay;
        var found = new List<Button>();
        // At home neither play window is open, so the main layer counts there even though CanPlay
        // is false.
        foreach (var layer in Layers)
            if (layer != UiLayer.UIMain || canPlay || Windows.GetUI<GamePlayUI>() is null && Windows.GetUI<RingPlayUI>() is null)
                found.AddRange(UiRoot.Of(layer).All<Button>().Where(button => button.Interactable && Pilot.WhyNotTappable(button) is null));
        return found;
    }

    public static string NameOf(Node element)
    {
        var window = element;
        // Stops just below the root, so a button deep inside GamePlayUI is still named
        // "GamePlayUI/BtnPause".
        while (window.Parent is { Parent: not null } above)
            window = above;
        return $"{window.Name}/{element.Name}";
    }
}
