using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Lives, coins and settings above the guild's pages, and the ways to more of them.</summary>
internal sealed class GuildTopBar : Component
{
    protected override void OnAdded()
    {
        Node.Add(new ResourceCenter());
        Node.Named<Button>("HPAdd")!.AddClick(ShowHpUI);
        Node.Named<Button>("btn_setting")!.AddClick(ShowSettingUI);
        var coins = Node.Named<Button>("CoinAdd")!;
        coins.Active = !Player.GetNeiGouModel();
        coins.AddClick(() => MsgDispatcher.SendMessage(GameEvent.MAINTOGGLE_CHANGE, "ShopUI"));
    }

    private static void ShowSettingUI() => FUIManager.Instance.ShowCanvas<SettingUI>();

    private static void ShowHpUI() => GetHPUI.Open();
}
