/*
 * Adapts DynamicHardLevel after each win: one up if no prop count changed since the last win or
 * restart, otherwise one down, but not below 0.
 */
using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

internal sealed class Difficulty : Component
{
    private int _propChanges;

    protected override void OnAdded()
    {
        this.Listen(LevelMessages.Restarted, () => _propChanges = 0);
        this.Listen(PropMessages.Changed, _ => _propChanges++);
        this.Listen(LevelMessages.Won, Adjust);
    }

    private void Adjust()
    {
        var player = Player;
        if (_propChanges == 0)
            player.DynamicHardLevel++;
        else if (player.DynamicHardLevel > 0)
            player.DynamicHardLevel--;
        _propChanges = 0;
    }
}
