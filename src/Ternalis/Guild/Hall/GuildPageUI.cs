/*
 * Gives guild windows a common top bar with lives, coins and settings. A derived page that
 * overrides InitData must call the base method, because it creates the _resources that RefreshCoin
 * needs.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public abstract class GuildPageUI : FBaseUI
{
    private ResourceCenter _resources = null!;

    public override EUINode UINode => EUINode.UIWindow;

    public void RefreshCoin(object?[] args) => _resources.Refresh();

    public void ShowSettingUI() => FUIManager.Instance.ShowCanvas<SettingUI>();

    public void ShowHpUI() => GetHPUI.Open();

    protected override void InitData()
    {
        ApplyBangsOffset();
        _resources = topRect!.Add(new ResourceCenter());
        topRect.Named<Button>("HPAdd")!.AddClick(ShowHpUI);
        topRect.Named<Button>("btn_setting")!.AddClick(ShowSettingUI);
        topRect.Named<UiNode>("coinCount")!.Add(new PageCoins());
        var coins = topRect.Named<Button>("CoinAdd")!;
        coins.Active = !Player.GetNeiGouModel();
        // This only announces the wish for the shop; what happens is up to the listeners of
        // ChoosePage.
        coins.AddClick(() => HomeMessages.ChoosePage.Send("ShopUI"));
    }
}
