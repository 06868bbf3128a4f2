/*
 * Runs the window of the wheel, while TurntableModel keeps the counters and draws the awards.
 * InitData builds the slices; the draw button, a watched video and a free spin at opening all lead
 * to StartSpin. That turns the wheel to the drawn slice, Finish presents the award, and Return
 * unlocks the button, refreshes the pages and opens the chest if it is full. _isSpinning stays set
 * from StartSpin to Return, so that spins can't overlap.
 */
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

// The lucky wheel. It starts by itself if a free spin is left. The award is given and the spin counted before it starts to turn.
public sealed class FTurntableUI : FBaseUI
{
    private const float Circle = 360;
    private const int Turns = 20;
    private const int Copies = 5;
    private const float CopyTime = 0.5f;
    private const float CopyPause = 0.15f;
    /// <summary>
    /// Equals the arrival of the last copy in SendCopies: 0.5 + 4 * 0.15 s of waiting and 0.5 s of
    /// flight make 1.6 s. Adjust it together with Copies, CopyTime and CopyPause.
    /// </summary>
    private const float GrantTime = 1.6f;
    private const float ReturnTime = 2.6f;
    private const float FillTime = 1;

    private readonly List<UiNode> _awards = [];
    private UiNode _wheel = null!;
    private UiNode _arrow = null!;
    private Button _box = null!;
    private ToolkitVideoBtn _video = null!;
    private CoinFlight? _prize;
    private Tween? _kick;
    /// <summary>
    /// Angle at which the wheel last stopped, from 0 to below 360; the next spin starts there.
    /// </summary>
    private float _rest;
    private bool _isSpinning;

    public FTurntableUI() => (pkgName, resName) = ("Turntable", "TurntableUI");

    public override EUINode UINode => EUINode.UIWindow;

    private static TurntableModel Model => Models.Get<TurntableModel>();

    private static TurntableAwardConfigManager Awards => TurntableAwardConfigManager.Instance;

    // The coin counter belongs to the background behind the window, not to the window itself.
    private UiNode Coins => sceneObject.Named<UiNode>("Coins")!;

    protected override void BindFrame()
    {
        (_wheel, _arrow, _box) = (Get<UiNode>("turntableAwardList"), Get<UiNode>("turntableArrow"), Get<Button>("BoxBtn"));
        _video = Get<GVideoButton>("btnVideo").Video;
        Coins.Add(new CoinCounter());
        base.BindFrame();
    }

    protected override void InitData()
    {
        Get<Button>("closeButton").AddClick(CloseUI);
        Get<Button>("btnLuckDraw").AddClick(StartSpin);
        _video.AddVideoPlayCallBack(isWatched =>
        {
            if (isWatched)
                StartSpin();
        });
        _box.AddClick(OpenBox);
        // A new day changes the spins left while the window is open.
        Listen(PlayerMessages.DayBegan, ShowPages);
        HomeMessages.Mask.Send(true);
        ShowAwards();
        ShowPages();
        if (Model.FreeSpins > 0)
            StartSpin();
    }

    protected override void UnregisterEvents() => HomeMessages.Mask.Send(false);

    private static string CountOf(PropBean award) =>
        award.PropID == (int)PropType.HP ? GiftText.Goods(Reward.Of(award.PropID, award.PropCount)) : $"+{Texts.Number(award.PropCount)}";

    private void ShowAwards()
    {
        foreach (var row in Awards.GetTurntableAwardList())
        {
            var slice = (UiNode)Get<UiNode>("turntableAward").Duplicate(_wheel);
            // The slice isn't in the list yet, so the first lies at 0 and the third at minus two
            // slices.
            slice.LocalAngles = new Vector3(0, 0, -_awards.Count * WheelSpin.Slice);
            // Added before the check for an award, so that the index here stays equal to the place
            // in the table even if a row gives nothing.
            _awards.Add(slice);
            slice.Name = $"turntableAward_{_awards.Count}";
            if (Awards.GetTurntableAward(row) is not [var award, ..])
                continue;
            slice.Named<Label>("awardCount")!.Text = CountOf(award);
            slice.Named<Picture>("awardIcon")!.ShowProp(award.PropID);
        }
    }

    private void ShowPages()
    {
        sceneObject.State("Condition")!.Page = Model.FreeSpins > 0 ? "free" : "video";
        sceneObject.State("FinishTimes")!.Page = Model.SpinsLeft > 0 ? "enough" : "limit";
        // Surplus spins are cut off for display: 12 of 10 shows as 10/10.
        var (count, needed) = (Math.Min(Model.OpenBoxCount, Model.OpenBoxNeeded), Model.OpenBoxNeeded);
        Get<Label>("boxText").Text = $"{count}/{needed}";
        Get<Picture>("progressBar").Fill(needed == 0 ? 0 : (float)count / needed, FillTime);
        sceneObject.State("Box")!.Page = Model.IsBoxFull ? "full" : "part";
        _box.Touchable = Model.IsBoxFull;
    }

    private void StartSpin()
    {
        if (_isSpinning || Model.SpinsLeft == 0)
            return;
        _isSpinning = true;
        // Tapping the button while the wheel turns would play a video without giving another spin.
        Get<UiNode>("TurnBg").Touchable = false;
        var place = Model.Spin();
        // The award is already given and the spin counted, so leaving here skips only the
        // animation.
        if (!sceneObject.IsAlive)
            return;

        var award = Awards.GetTurntableAward(Awards.GetTurntableAwardConfigByIndex(place)).FirstOrDefault();
        if (award?.PropID == (int)PropType.Coin)
            _prize = CoinFlight.Await(award.PropCount, Lifetime);
        sceneObject.Transition("back")!.Stop();
        sceneObject.Transition("spin")!.Play();
        Sounds.Play(AudioParams.AUDIO_DRAW);
        // Turning by this angle undoes the slice's own angle and brings it to the top position of
        // slice 0. If a slice had 45 degrees, place 2 would give 270.
        var goal = Circle - place * WheelSpin.Slice;
        // The first part completes the circle from the last rest, so the wheel ends at goal after
        // 21 full circles. From rest 90 to goal 270 it turns 7740 degrees, which ends at 7830 = 21
        // * 360 + 270.
        _wheel.Add(new WheelSpin(_rest, Circle - _rest + goal + Turns * Circle, Kick, () => Finish(place, award)));
        // Place 0 has a goal of 360, which becomes 0 here.
        _rest = goal % Circle;
    }

    private void Kick()
    {
        // A kick takes 0.18 s. Those that come sooner are dropped, so that two tweens don't pull
        // at the arrow.
        if (_kick is { IsAlive: true })
            return;
        _kick = new Timeline().Add(_arrow.TurnTo(new Vector3(0, 0, 14), 0.06f)).Add(_arrow.TurnTo(default, 0.12f));
    }

    private void Finish(int place, PropBean? award)
    {
        Sounds.Play(AudioParams.AUDIO_BuildStar);
        sceneObject.State("lightUp")!.Page = "awardLight";
        sceneObject.Transition("light")!.Play();
        Get<UiNode>("ribbonEffectRoot").Active = true;
        var show = new Timeline().CallAt(GrantTime, () =>
        {
            Sounds.Play(AudioParams.AUDIO_GET_REWORD);
            _prize?.Land();
            HomeMessages.Refresh.Send();
        }).CallAt(ReturnTime, Return);
        show.OwnedBy(sceneObject);
        // A slice without an award has no icon to send.
        if (award is not null)
            SendCopies(_awards[place].Named<Picture>("awardIcon")!);
    }

    // Sends copies of the award in a curve around the ribbon to the coin counter.
    private void SendCopies(Picture icon)
    {
        var (from, to) = (icon.Middle, Coins.Named<UiNode>("Icon")!.Middle);
        // The bend lies beyond the counter by 60% of the horizontal distance, at half the height.
        // From X 100 to X 0 it is at -60, so the copies swing past the counter and come back.
        var bend = new Vector3(to.X - (from.X - to.X) * 0.6f, (from.Y + to.Y) / 2, from.Z);
        for (var i = 0; i < Copies; i++)
        {
            var copy = new Picture("copy", Get<UiNode>("turnableAwardRoot")) { Sprite = icon.Sprite, Size = icon.Size, Position = from };
            // Keeps the copy invisible at the slice until its wait is over.
            copy.LocalScale = Vector3.Zero;
            new Timeline().Gap(CopyTime + i * CopyPause).Add(copy.Scale(1, 0.1f)).Join(copy.MoveAlong([bend, to], CopyTime).With(Ease.InQuad)).Call(copy.Destroy).OwnedBy(copy);
        }
    }

    private void Return()
    {
        _isSpinning = false;
        Get<UiNode>("TurnBg").Touchable = true;
        sceneObject.State("lightUp")!.Page = "awardDark";
        Get<UiNode>("ribbonEffectRoot").Active = false;
        sceneObject.Transition("back")!.Play();
        // The spin was counted at the start, but its effect on the pages and the chest's bar shows
        // only now.
        ShowPages();
        if (!Model.IsBoxFull)
            return;
        OpenBox();
        Sounds.Play(AudioParams.AUDIO_PIG_FULL);
    }

    private void OpenBox()
    {
        UITool.ChangeToCanvas();
        Sounds.StopParallelNode();
        TurnTableBoxUI.Open();
    }
}
