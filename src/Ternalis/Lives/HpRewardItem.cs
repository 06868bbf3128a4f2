/*
 * Takes the sent life when its button is tapped, or refuses like the base row if TakeGift returns
 * false.
 */
namespace Ternalis.UI.MainMenu;

public sealed class HpRewardItem : HpRewardFakeItem
{
    protected override void OnGetClick()
    {
        if (!Guilds.TakeGift(guildRewardInfo))
        {
            base.OnGetClick();
            return;
        }
        GameControl.I.PlayStarEffect("Fly/Life", 1, null, Get("GetBtn").Middle, GameControl.I.LivesPos, sound: true);
        sceneObject.Active = false;
        // Lets an open HpListUI update its total.
        GuildMessages.RequestsChanged.Send();
    }
}
