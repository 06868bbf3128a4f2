/*
 * Freezes the level's clock for as long as the ice prop's strength says. Without a time limit it
 * does nothing, and no use is reported.
 */
using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

internal sealed class IceAction : Component
{
    protected override void OnAdded() => this.Listen(PropMessages.UseIce, Use);

    private static void Use()
    {
        var clock = GameControl.I.Run.Rules.Clock;
        if (!clock.IsTimed)
            return;
        clock.Freeze(Player.StrengthOf(PropType.ICE));
        Sounds.Play(AudioParams.AUDIO_PROP_FREEZE);
        CustomReportManager.Instance.ReporrtItemCost((int)PropType.ICE);
    }
}
