/*
 * Shows the prizes of the wheel's chest and calls Double after a watched video. TakePrizes goes
 * through TurntableModel.OpenBox, which subtracts the spins needed and returns an empty list if
 * the chest isn't full.
 */
using Brevonet;

namespace Ternalis.UI.MainMenu;

// The chest that fills with spins of the wheel.
public sealed class TurnTableBoxUI : ChestUI
{
    protected override float StayTime => 2.6f;

    public static TurnTableBoxUI Open() => Show<TurnTableBoxUI>([]);

    public override void OnInitialized()
    {
        base.OnInitialized();
        sceneObject.State("Title")!.Page = "wheel";
        Get<UIVideoBtn>("BtnVideo").AddVideoPlayCallBack(isWatched =>
        {
            if (isWatched)
                Double();
        });
        if (Player.HideVideoBtn)
            sceneObject.State("Video")!.Page = "no";
    }

    protected override IReadOnlyList<PropData> TakePrizes() => Models.Get<TurntableModel>().OpenBox();
}
