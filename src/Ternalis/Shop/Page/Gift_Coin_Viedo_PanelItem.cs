using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class Gift_Coin_Viedo_PanelItem : BaseItem
{
    public Action<Gift_Coin_Viedo_PanelItem>? onClick { get; set; }

    public Action<BaseItem>? Taken { get; init; } // called after the last video of the day, when the row should disappear

    public override void OnInitialized()
    {
        sceneObject.AddClick(() => onClick?.Invoke(this));
        UpdateVideoCoinText();
        Listen(ShopMessages.VideosUsedUp, () => Taken?.Invoke(this));
        // Updated every second, because videos in other windows change the amount, too.
        EverySecond(UpdateVideoCoinText);
    }

    public void SetData(ShopMessageConfig row, int type)
    {
        ProductPicture.Show(Get<Picture>("Icon"), row);
        Get<UIVideoBtn>("Buy_Btn").AddVideoPlayCallBack(OnShopVideoFinished);
    }

    private void UpdateVideoCoinText() => Get<Label>("price").Text = $"{GameControl.I.GetLookVideoGetCoin()}";

    private void OnShopVideoFinished(bool finished)
    {
        NLogger.Log(finished ? "商城视频播放完成" : "商城视频播放未完成，什么也没有发生");
        if (!finished)
            return;
        GameControl.I.LookVideoGetCoin();
        if (!IsDisposed)
            UpdateVideoCoinText();
    }
}
