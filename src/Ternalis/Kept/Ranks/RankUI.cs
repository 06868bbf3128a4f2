/*
 * Shows the weekly or the permanent rank list together with the player's own place. ShowList
 * rebuilds everything from the data RankControl holds, and runs on opening, on a choice of list
 * and whenever RankMessages.Arrived reports new data. IsWeek_Btn decides which list, which own
 * score and whether a chest is shown.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class RankUI : BaseUI
{
    private const int Medals = 3;
    private const int Chests = 5;
    private const int LastPlace = 100;

    public RankUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIWindow, EUIAnim.FadeIn, EUIAnim.FadeOut);

    public bool IsWeek_Btn { get; private set; } = true;

    public override void OnInitialized()
    {
        Listen(RankMessages.Arrived, ShowList);
        Get<Button>("Weekly_Btn").AddClick(() => Choose(isWeek: true));
        Get<Button>("Permanent_Btn").AddClick(() => Choose(isWeek: false));
        Get<Button>("BtnBack").AddClick(CloseSelf);
        EverySecond(RefreshCountDown, useTimeScale: true);
        RefreshCountDown();
        ShowList();
    }

    public override void Dispose()
    {
        // Lets the ScrollCircleHelper stop listening to the view before the window goes.
        RankMessages.RowsEnd.Send();
        base.Dispose();
    }

    private void Choose(bool isWeek)
    {
        IsWeek_Btn = isWeek;
        ShowList();
    }

    private void RefreshCountDown() => Get<Label>("WeekRankCountDown").Text = RankControl.I.SetCountDown();

    private void ShowList()
    {
        // Removes the rows of the former list.
        RankMessages.RowsEnd.Send();
        var view = Get<ScrollBox>("ScrollView");
        view.Content.DestroyChildren();
        // Must be set anew each time: the helper takes its spacing from here and then clears
        // Arrange.
        view.Content.Arrange = new Arrange(Flow.Column, new(28), new(10, 8, 10, 8));
        sceneObject.State("List")!.Page = IsWeek_Btn ? "week" : "all";

        var page = RankControl.I.GetRankData(IsWeek_Btn).data;
        ShowSelfRank(page);
        var list = new ScrollCircleHelper(view, Get("RankItem"), page.category);
        foreach (var entry in page.list)
            list.Add(entry);
        list.Start();
        // Y runs from 1 at the top to 0 at the bottom.
        view.Scrolled = new(0, 1);
    }

    private void ShowSelfRank(RankPage page)
    {
        // A negative weekly score shows as 0; the permanent list takes the player's own star
        // count, not the page's score.
        Get<Label>("SelfStar_Num").Text = Texts.Number(IsWeek_Btn ? Math.Max(0, page.score) : Player.STATICSTARS);
        Get<Label>("Self_Name").Text = LoginControl.I.PlayerName;
        Get<Picture>("Self_Avatar").ShowAvatar(Models.Get<RankModel>().DeviceId);
        var hasMedal = page.no is > 0 and <= Medals;
        Get("Self_No_Icon").Active = hasMedal;
        if (hasMedal)
            Get<Picture>("Self_No_Icon").SetSprite($"No_{page.no}", "rank");
        Get("Self_No").Active = !hasMedal;
        // Place 100 shows as 100, while 0 and 101 both show as 100+.
        Get<Label>("Self_No").Text = page.no is <= 0 or > LastPlace ? $"{LastPlace}+" : $"{page.no}";
        Get("Self_Box").Active = IsWeek_Btn && page.no is > 0 and <= Chests;
        RankItem.ShowChest(Get<Picture>("Self_Box"), page.no);
    }
}
