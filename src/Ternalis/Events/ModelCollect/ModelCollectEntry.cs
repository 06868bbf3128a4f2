using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class ModelCollectEntry : HomeEntry, IFillingEntry
{
    private const float FlightTime = 0.8f;

    // Scale of the gift in the middle of the screen, compared to the panel.
    private const float GiftSize = 3.6f;

    public override HomePlace Place => HomePlace.BelowLevel;

    public override int Order => 1;

    public override string Template => "ModelCollect";

    public override bool IsDue => Activities.IsModelCollectRunning || IsFull;

    public int Gain => Activities.ModelCollectCount - Activities.ModelCollectOldCount;

    public bool IsFull => Activities.IsModelCollectFull;

    public override BaseItem CreateItem() => new ModelCollectEntryItem();

    // A found treasure rises from the toy box.
    public async Task Bring(BaseUI home, CancellationToken stop)
    {
        if (IsFull)
            home.Get("BelowLevel").Add(new BoxLight(home.Get("Veil")));
        await Wait.Seconds(1, stop: stop);
        if (home.Get("BelowLevel").All<Picture>().FirstOrDefault(picture => picture.Name == "ImgModelCollect") is not { } goal)
            return;
        var find = (UiNode)home.Get("Find").Duplicate(home.Get("Box"));
        find.Named<Picture>("Icon")!.ShowFind();
        find.Move(goal.Middle, 0.7f).With(Ease.Linear);
        find.Scale(0.5f, 0.7f);
        await Wait.Seconds(0.7f, stop: stop);
        find.Destroy();
        goal.Pop();
    }

    // The gift moves to the middle of the screen, where its window opens. It returns when the next stage starts.
    public async Task Present(BaseUI home, CancellationToken stop)
    {
        if (home.Get("BelowLevel").All<Picture>().FirstOrDefault(picture => picture.Name == "ImgModelCollectCurGift") is not { } gift)
            return;
        gift.Move(home.sceneObject.Middle, FlightTime).With(Ease.Linear);
        gift.Scale(GiftSize, FlightTime);
        await Wait.Seconds(FlightTime, stop: stop);
    }

    public void Settle() => Activities.RefreshModelCollectOldCount();

    public void OpenBox() => ViewQueneManager.Instance.Show<ModelCollectRewardUI>();
}
