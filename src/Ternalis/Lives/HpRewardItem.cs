namespace Ternalis.UI.MainMenu;

/// <summary>A life sent by a guild member, with a button to take it.</summary>
public sealed class HpRewardItem : HpRewardFakeItem
{
    protected override void OnGetClick()
    {
        if (!Guilds.TakeGift(guildRewardInfo))
        {
            base.OnGetClick();
            return;
        }
        GameControl.I.PlayStarEffect("Fly/Hp", 1, null, Get("GetBtn").Middle, GameControl.I.LivesPos, sound: true);
        sceneObject.Active = false;
        GuildMessages.RequestsChanged.Send();
    }
}
