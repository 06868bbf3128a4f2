/*
 * Shows who sent a life, and answers the button with a refusal that HpRewardItem overrides to take
 * it. HpListUI creates the row, then calls Init to fill it.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>A life sent by a guild member that can't be taken, because the player's lives are full.</summary>
public class HpRewardFakeItem : BaseItem
{
    public Action<HpRewardFakeItem>? onClick { get; set; }

    public GuildRewardInfo guildRewardInfo { get; private set; } = new();

    public override void OnInitialized()
    {
        // Reads onClick at the time of the click, so it may be set later or stay null.
        sceneObject.Clicked += () => onClick?.Invoke(this);
        Get<Button>("GetBtn").AddClick(OnGetClick);
    }

    public void Init(GuildRewardInfo gift)
    {
        // HpListUI compares this with the waiting gifts, so that none gets a second row.
        guildRewardInfo = gift;
        Get<Label>("PlayerName").Text = UITool.ToEllipsis(gift.helpNumInfo.extData.name);
        Get<Picture>("Avatar").ShowAvatar(gift.helpNumInfo.uid);
    }

    public override void Dispose()
    {
        onClick = null;
        base.Dispose();
    }

    protected virtual void OnGetClick() => Toast.Instance.Refuse("Lives is full");
}
