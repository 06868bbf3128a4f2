using System.Numerics;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Covers the screen and blocks all taps while at least one caller needs it.</summary>
internal static class LoadingCover
{
    // Seconds before the cover becomes visible; shorter waits show nothing.
    private const float Delay = 0.3f;

    private static readonly PerGame<HashSet<object>> Asking = new(() => []);
    private static readonly PerGame<UiNode?> Cover = new(() => null);

    public static UiNode? Shown => Cover.Value.OrNull();

    public static void Ask(object who)
    {
        Asking.Value.Add(who);
        if (Shown is not null)
            return;
        var cover = Cover.Value = StoryLayer.AddCover();
        cover.Fade(0, Delay).From().After(Delay).On(TimeKind.Real);
        cover.Named<UiNode>("Ring")!.TurnBy(new Vector3(0, 0, -360), 1).With(Ease.Linear).Repeat(-1).On(TimeKind.Real);
    }

    public static void Release(object who)
    {
        if (Asking.Value.Remove(who) && Asking.Value.Count == 0)
            Shown?.Destroy();
    }
}
