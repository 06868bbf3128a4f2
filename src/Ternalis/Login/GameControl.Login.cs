/*
 * Loads the player's data, then sends two messages, so that listeners already find the new data.
 */
using Brevonet;

namespace Ternalis;

public sealed partial class GameControl
{
    public void LoadUserData(bool flag)
    {
        Player.LoadUserData(flag);
        new Message(GameEvent.Build_SetBuildMap).Send();
        PlayerMessages.Replaced.Send();
    }

    public void Set_RegesterState(bool registered) => Player.IsRegester = registered;
}
