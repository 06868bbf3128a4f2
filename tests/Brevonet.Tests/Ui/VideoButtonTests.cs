/*
 * Tests the buttons that offer a video for a reward, on windows, on package windows and on objects
 * of the world. Start puts the Cinema in place of the video service and sets up three offers, and
 * this has to happen before a button is made. Cinema plays nothing: it keeps the callback of a
 * started video in Playing, and a test ends the video by calling it with true or false. Rewards,
 * steps and regrets are collected in lists and counts. Make and Tap cover the usual case of a
 * UIVideoBtn.
 */
using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using VyrSDK;

namespace Brevonet.Tests.Ui;

public sealed class VideoButtonTests
{
    private readonly Cinema _cinema = new();
    private readonly List<bool> _rewards = [];

    [Fact]
    public void Taps_too_close_together_play_one_video()
    {
        using var game = Start();
        var (first, second) = (Make(1), Make(1));
        var taps = 0;
        foreach (var button in new[] { first, second })
            ((Button)button.Node).AddClick(() => taps++);
        Tap(first);
        Tap(first);
        Tap(second);
        // Three taps 0.1 seconds apart give one video and one click. The block covers the second
        // button too, and holds back its click as well as its video.
        Assert.Equal((1, 1), (_cinema.Playing.Count, taps));

        _cinema.Playing[0](true);
        // The video has ended and some time has passed, so the next tap plays again. The listener
        // hears of a failed video too, with false.
        TestGame.Advance(5);
        Tap(second);
        _cinema.Playing[1](false);
        Assert.Equal([true, false], _rewards);
    }

    [Fact]
    public void A_window_hears_of_a_tap_before_the_video_begins()
    {
        using var game = Start();
        var heard = new List<string>();
        var button = Make(1);
        button.AddVideoBtnEvent(plays => heard.Add($"{plays} {_cinema.Playing.Count}"));
        ((Button)button.Node).AddClick(() => heard.Add($"click {_cinema.Playing.Count}"));
        Tap(button);
        // The count of 0 in both entries shows that the event and then the click come before the
        // video starts.
        Assert.Equal(["True 0", "click 0"], heard);
        Assert.Single(_cinema.Playing);
    }

    [Fact]
    public void Without_a_video_a_tap_is_answered_but_gives_nothing()
    {
        using var game = Start();
        // The state has to be set before Make, because Bind hands it to the button when the button
        // is set up.
        _cinema.State = BtnState.ActiveNotClick;
        Tap(Make(1));
        Assert.Equal((0, 1), (_cinema.Playing.Count, _cinema.Regrets));
    }

    [Fact]
    public void Another_offer_shows_no_button_that_the_window_has_hidden()
    {
        using var game = Start();
        var button = Make(1);
        // The window hides the node itself. Neither a new offer nor a ready video may show it
        // again, unlike a button that was hidden for lack of an offer.
        button.Node.Active = false;
        button.ResetVideoBtnData(3);
        button.SetButtonState(BtnState.Active);
        Assert.False(button.Node.Active);
    }

    [Fact]
    public void A_button_shows_only_with_an_offer_and_its_condition()
    {
        using var game = Start();
        var (plain, empty, condition) = (Make(1), Make(0), Make(2));
        // There is no offer 0, so that button hides. Offer 2 depends on a condition and stays
        // hidden until CheckCanShowVideo is called.
        Assert.Equal((true, false, false), (plain.Node.Active, empty.Node.Active, condition.Node.Active));

        empty.ResetVideoBtnData(1);
        Assert.True(condition.CheckCanShowVideo());
        Assert.Equal((true, true), (empty.Node.Active, condition.Node.Active));

        plain.SetButtonState(BtnState.Hide);
        Assert.False(plain.Node.Active);
        plain.SetButtonState(BtnState.ActiveNotClick);
        // ActiveNotClick keeps the button visible, although there is no video to play.
        Assert.True(plain.Node.Active);
    }

    [Fact]
    public void A_video_that_comes_later_is_reported_once_and_shows_no_hidden_button()
    {
        using var game = Start();
        _cinema.State = BtnState.ActiveNotClick;
        var button = Make(1);
        TestGame.Advance(1.1);
        // The time is needed for Created, which the last test of steps also waits for.
        Assert.Equal([VideoStep.ShownWithoutVideo, VideoStep.Created], _cinema.Steps);

        button.Node.Active = false;
        button.SetButtonState(BtnState.Active);
        // The second call repeats the state, and Ready must still appear once in the list.
        button.SetButtonState(BtnState.Active);
        Assert.Equal([VideoStep.ShownWithoutVideo, VideoStep.Created, VideoStep.Ready], _cinema.Steps);
        Assert.False(button.Node.Active);
    }

    [Fact]
    public void A_button_that_flickers_is_reported_as_shown_once()
    {
        using var game = Start();
        var button = Make(1);
        // Off and on again without a step of the clock, so the list may hold one Shown and not
        // two.
        button.Node.Active = false;
        button.Node.Active = true;
        TestGame.Advance(1.1);
        Assert.Equal([VideoStep.Shown, VideoStep.Created, VideoStep.Ready], _cinema.Steps);
    }

    [Fact]
    public void A_throwing_listener_does_not_keep_others_from_the_reward()
    {
        using var game = Start();
        // Make isn't used here because it adds the reward listener first. The throwing one has to
        // come before it to show that the others are still called.
        var button = new Button { Size = new(100) }.Add(new UIVideoBtn { VideoId = 1 });
        button.AddVideoBtnEvent(_ => throw new InvalidOperationException("tap"));
        button.AddVideoPlayCallBack(_ => throw new InvalidOperationException("reward"));
        button.AddVideoPlayCallBack(_rewards.Add);
        Tap(button);
        _cinema.Playing[0](true);

        Assert.Equal([true], _rewards);
        // One error is for the tap listener and one for the reward listener. Neither stops the
        // video or the reward.
        Assert.Equal(2, game.TakeErrors().Count);
    }

    [Fact]
    public void An_object_of_the_world_plays_a_video_when_it_is_tapped()
    {
        using var game = Start();
        new Node("camera") { Position = new(0, 0, -10) }.Add(new Camera());
        var box = new Node("box");
        // The camera looks at the box from 10 units away, so a tap in the middle of the screen
        // hits it.
        box.Add(new Solid { Kind = SolidKind.Fixed, Forms = [new Form.Box(new(2))] });
        var video = box.Add(new ModelVideoBtn { VideoId = 1 });
        video.AddVideoPlayCallBack(_rewards.Add);
        TestGame.Advance(0.1);
        for (var i = 0; i < 2; i++)
        {
            Pilot.Tap(new Vector2(View.Width, View.Height) / 2);
            TestGame.Advance(0.1);
        }
        // The second tap came while the first video was playing and started no other.
        // Assert.Single returns the stored callback, and calling it with true ends the video.
        Assert.Single(_cinema.Playing)(true);
        Assert.Equal([true], _rewards);

        MsgDispatcher.SendMessage(GlobalEventType.VideoButtonStatus, "0");
        Assert.False(box.Active);
        MsgDispatcher.SendMessage(GlobalEventType.VideoButtonStatus, "1");
        // The message "1" shows the object again but leaves it without a video, whereas "0" hid
        // it.
        Assert.Equal((true, BtnState.ActiveNotClick), (box.Active, video.ButtonState));
    }

    [Fact]
    public void A_button_of_a_package_s_window_can_be_tapped_again_at_once()
    {
        using var game = Start();
        var button = new Button { Size = new(100) };
        var offer = button.Add(new GVideoButton { VideoId = 1 });
        // The offer is set up by this call, after the component has been added to the button.
        offer.SetData();
        for (var i = 0; i < 2; i++)
        {
            Pilot.Tap(button);
            TestGame.Advance(0.1);
        }
        // Two taps 0.1 seconds apart start two videos, whereas UIVideoBtn would ignore the second.
        Assert.Equal(2, _cinema.Playing.Count);

        offer.Video.AddVideoPlayCallBack(_rewards.Add);
        // Reports a finished video directly, without going through Playing, and the listener gets
        // its reward.
        offer.Video.VideoCallBack("0", true);
        Assert.Equal([true], _rewards);
    }

    [Theory]
    [InlineData(BtnState.Active, "click")]
    [InlineData(BtnState.ActiveNotClick, "other")]
    [InlineData(BtnState.Hide, "")]
    public void A_button_does_something_else_without_a_video(BtnState state, string heard)
    {
        using var game = Start();
        var calls = "";
        var button = new Button { Size = new(100) };
        button.AddClick(() => calls += "click");
        var gate = button.Add(new VyrVideoBtn { TSonClick = () => calls += "other" });
        gate.SetButtonState(state);
        Pilot.Tap(button);
        TestGame.Advance(0.1);
        // With a video the button's own click runs. Without one TSonClick runs in its place and
        // the click is held back. A hidden button hears nothing.
        Assert.Equal(heard, calls);
    }

    private TestGame Start()
    {
        var game = UiGame.Start();
        VideoServices.Current = _cinema;
        VideoBtnManager.SetVideoBtnData(new()
        {
            [1] = new VideoBtnData { id = 1, showType = BtnShowType.MultipleShow, AudioId = -1 },
            [2] = new VideoBtnData { id = 2, showType = BtnShowType.Condition, AudioId = -1 },
            [3] = new VideoBtnData { id = 3, showType = BtnShowType.SingleShow, AudioId = -1 },
        });
        return game;
    }

    private UIVideoBtn Make(int offer)
    {
        var button = new Button { Size = new(100) }.Add(new UIVideoBtn { VideoId = offer });
        button.AddVideoPlayCallBack(_rewards.Add);
        return button;
    }

    private static void Tap(UIVideoBtn button)
    {
        // Buttons from Make have the same size and place, so the one to be tapped is first moved
        // to the end of its siblings, which puts it on top.
        button.Node.Index = button.Node.Parent!.Children.Count - 1;
        Pilot.Tap((UiNode)button.Node);
        TestGame.Advance(0.1);
    }

    private sealed class Cinema : VideoServices
    {
        public BtnState State { get; set; } = BtnState.Active;

        public List<Action<bool>> Playing { get; } = [];

        public List<VideoStep> Steps { get; } = [];

        public int Regrets { get; private set; }

        public override bool IsOpen => true;

        public override bool IsReady => State == BtnState.Active;

        /// <summary>
        /// Sets the button's state at once. A later change of State doesn't reach buttons that are
        /// already bound, so tests call SetButtonState for that.
        /// </summary>
        public override void Bind(IVyrVideoBtn button) => button.SetButtonState(State);

        /// <summary>
        /// The callback is kept and not called, so the video counts as playing until the test ends
        /// it.
        /// </summary>
        public override void Show(VideFlag flag, Action<bool> done) => Playing.Add(done);

        public override void ShowNoVideo() => Regrets++;

        public override void Report(VideoStep step, VideoReport report) => Steps.Add(step);
    }
}
