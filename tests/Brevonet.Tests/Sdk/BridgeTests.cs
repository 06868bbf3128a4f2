/*
 * Exercises the bridge between the game and the device in both directions. AndroidClass.Answer
 * registers a delegate for a native function by name, the managers call it, and answers that come
 * back as messages are sent with SDKMessage.Send and handled on a later frame, so the tests
 * advance frames before they look at the result. The tests for videos also play the loss and
 * return of the focus, since a request has to get its answer even if the device stays silent.
 * Others cover logging, buttons, the testing tools and the parsing of what the device returns.
 */
using System.Numerics;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Testing;
using VyrSDK;

namespace Brevonet.Tests.Sdk;

public sealed class BridgeTests
{
    [Fact]
    public void A_call_finds_its_answer_without_leaving_garbage()
    {
        using var game = new TestGame();
        CLog.SetIsShowLog(false);
        var shaken = 0L;
        AndroidClass.Answer("vibrateStatic", (long milliseconds, int shakeLevel) => { shaken += milliseconds; });
        AndroidClass.Answer("getOnlineConfigParams", (string param) => param);
        Assert.Equal(0, Memory.AllocatedBy(() =>
        {
            SDKToolManager.Instance.VibrateStatic(7, 0);
            AppInfoManager.Instance.GetOnlineConfigParams("EnShare");
        }));
        // Each run adds 7, so 42 shows that the measured action ran six times and reached the
        // delegate each time.
        Assert.Equal(42, shaken);
    }

    [Fact]
    public void Missing_device_functions_return_neutral_values()
    {
        using var game = new TestGame();
        Assert.Equal(("", 0, false), (AppInfoManager.Instance.GetDeviceId(), AppInfoManager.Instance.GetDesignModeStatic(), AdsManager.Instance.IsCanShowVideo()));
    }

    [Fact]
    public void An_answer_of_another_type_is_reported()
    {
        using var game = new TestGame();
        AndroidClass.Answer("getFirstInstallTime", () => 7); // not a long
        // The boxed int doesn't fit the expected long. The caller gets the neutral 0, and the
        // error names the function.
        Assert.Equal(0, AppInfoManager.Instance.GetFirstInstallTime());
        Assert.Contains("getFirstInstallTime", Assert.Single(game.TakeErrors()));
    }

    [Fact]
    public void The_log_tells_no_secrets()
    {
        using var game = new TestGame();
        var lines = new List<string>();
        Log.Written += entry => lines.Add(entry.Text);
        AndroidClass.Answer("getDeviceId", () => "hush-1");

        AppInfoManager.Instance.GetDeviceId();
        AppUserManager.Instance.ServerNoUiLoginAppStatic("1", "hush-2", "hush-3");
        // The user record is text in braces within a JSON string and not JSON itself. A name with
        // a space in it must be hidden to its end.
        AppUserManager.Instance.loginCallback("""{"code":0,"userInfo":"{userId=hush-4, userName=Mia hush-11, password=hush-5}"}""");
        // Here the secrets sit in escaped JSON inside JSON, and one contains a comma, so hiding a
        // value only up to the next comma would leave hush-8 in the log.
        Util.DataParse("""{"token":"hush-6","info":"{\"password\":\"hush-7, hush-8\",\"deviceId\":\"hush-9\"}","code":1}""");
        ReportManager.Instance.ReportSaveUserData("hush-10");
        App.Step();
        Assert.DoesNotContain(lines, line => line.Contains("hush"));
        // The harmless rest of an answer has to stay readable. Without this check a log that wrote
        // nothing at all would pass.
        Assert.Contains(lines, line => line.Contains("\"code\":1}"));
    }

    [Theory]
    [InlineData("{\"name\":\"Mia @\",\"code\":1}")]
    [InlineData("{\"name\":\"Mia \\ud83d\",\"code\":1}")]
    public void An_answer_with_half_an_emoji_can_be_read(string data)
    {
        using var game = new TestGame();
        // The text of an attribute is stored as UTF-8, which can't hold half a surrogate pair, so
        // a placeholder carries it here. The other case brings the same half as a JSON escape.
        // Both end as the replacement character, and the fields after it are still read.
        var answer = Util.DataParse(data.Replace('@', '\ud83d'));
        Assert.Equal(("Mia \ufffd", 1), (answer["name"], answer.Number("code")));
    }

    [Fact]
    public void Answers_come_on_a_later_frame()
    {
        using var game = new TestGame();
        var country = "";
        AndroidClass.Answer("getOnlineOsCountryCode", () => SDKMessage.Send("OnlineIsoCountryCodeCallback", """{"result":"FR"}"""));
        AppInfoManager.Instance.GetOnlineOsCountryCode_Override(text => country = text);
        // The message was sent during the call above, but it waits for the next frame, so a caller
        // never gets its answer before its own call has returned.
        Assert.Empty(country);
        App.Step();
        Assert.Equal("FR", country);
    }

    [Fact]
    public void A_button_bound_twice_acts_once_and_is_there_while_its_switch_is_on()
    {
        using var game = new TestGame();
        var opened = 0;
        AndroidClass.Answer("isShowFeedback", () => true);
        AndroidClass.Answer("showFeedback", () => { opened++; });
        var button = new Button();
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowFeedback, button);
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowFeedback, button);
        button.Click();
        Assert.Equal((1, true), (opened, button.Active));

        VyrSDKManager.Instance.SetSDKFunctionState(SDKOpenFunction.ShowFeedback, false);
        VyrSDKManager.Instance.ReshsdkFunctionBtnState(SDKOpenFunction.ShowFeedback);
        Assert.False(button.Active);
    }

    /// <summary>
    /// An empty parameter leaves the decision to the network code. Any other text overrides it: 1
    /// opens the tools even with code 0, while 0 and abc keep them closed even with code 1.
    /// </summary>
    [Theory]
    [InlineData(0, "", false)]
    [InlineData(1, "", true)]
    [InlineData(1, "0", false)]
    [InlineData(1, "abc", false)]
    [InlineData(0, "1", true)]
    public void The_online_parameter_decides_about_the_testing_tools_before_the_network_does(int network, string parameter, bool expected)
    {
        using var game = new TestGame();
        AndroidClass.Answer("checkTestModeStatic", () => SDKMessage.Send("checkTestModeCallback", $$"""{"code":{{network}}}"""));
        AndroidClass.Answer("getOnlineConfigParams", (string param) => param == "gm_tool_param" ? parameter : "");
        var answer = SDKToolManager.Instance.IsCanShowGM();
        TestGame.Advance(1);
        Assert.Equal(expected, answer.Result);
    }

    // Typing must not open the testing tools, even if the mouse rests at the edge.
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Five_quick_taps_at_the_edge_open_the_testing_tools(bool isTapped, int openings)
    {
        using var game = new TestGame();
        var opened = 0;
        MsgDispatcher.AddEventListener(GlobalEventType.AppChangeTestMode, _ => opened++);
        VyrSDKManager.InitSDK();
        // The mouse rests at the edge in both cases, so only the kind of input differs. Five
        // inputs 0.1 seconds apart fall within half a second.
        Pilot.MoveTo(new(50, 50));
        for (var i = 0; i < 5; i++)
        {
            if (isTapped)
                Pilot.Tap(new Vector2(50, 50));
            else
                Pilot.Hit(Key.A);
            App.Advance(0.1);
        }
        Assert.Equal(openings, opened);
    }

    /// <summary>
    /// An unexpected id causes one error but is used all the same, so 7 is still the game's id
    /// afterwards.
    /// </summary>
    [Theory]
    [InlineData(3101, 0)]
    [InlineData(7, 1)]
    public void A_strange_game_id_is_reported_and_kept(int id, int errors)
    {
        using var game = new TestGame();
        AppInfoManager.Instance.SetGameId(id);
        Assert.Equal((id, errors), (AppSetting.GameId, game.TakeErrors().Count));
    }

    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, false, true)]
    [InlineData(true, true, true)]
    public void Each_request_for_a_video_gets_one_answer(bool ready, bool endsAtOnce, bool isDue)
    {
        using var game = new TestGame();
        // The device may answer while showVideoStatic is still running, or through a message on a
        // later frame. Both ways must lead to a single callback, and so must the case in which no
        // video is ready, which is answered with false.
        Action<string> end = endsAtOnce ? AdsManager.Instance.afterVideo : static data => SDKMessage.Send("afterVideo", data);
        AndroidClass.Answer("isVideoReadyStatic", () => ready);
        AndroidClass.Answer("showVideoStatic", (int flag) => end("""{"result":"0"}"""));
        var answers = new List<bool>();
        AdsManager.Instance.ShowVide(VideFlag.Flag1, (_, due) => answers.Add(due));
        App.Advance(1);

        Assert.Equal([isDue], answers);
        Assert.False(GlobalData.IsLookVideo);
    }

    [Fact]
    public void Losing_the_focus_near_the_end_of_a_video_still_pays()
    {
        using var game = new TestGame();
        var (video, isPaid) = ((IDisposable?)null, false);
        AndroidClass.Answer("isVideoReadyStatic", () => true);
        // The video suspends the app until the returned object is disposed, so it is kept for
        // later.
        AndroidClass.Answer("showVideoStatic", (int flag) => { video = App.Suspend(); });
        AdsManager.Instance.ShowVide(VideFlag.Flag1, (_, due) => isPaid = due);
        App.Advance(0.5);
        Pilot.Focus(false);
        App.Step();
        Pilot.Focus(true);
        // After the focus is back, 0.9 seconds pass under suspension and 0.2 after it. These 1.1
        // seconds would be enough to give up on the answer in an app that isn't suspended, but
        // here the late answer still has to pay.
        App.Advance(0.9);
        video!.Dispose();
        App.Advance(0.2);
        SDKMessage.Send("afterVideo", """{"result":"0"}""");
        App.Step();
        Assert.True(isPaid);
    }

    [Fact]
    public void A_request_for_a_video_blocks_other_buttons_for_a_moment()
    {
        using var game = new TestGame();
        var button = new Button("pay", UIModule.GetUINode(EUINode.UIPopup)) { Size = new(100) };
        App.Step();
        AdsManager.Instance.ShowVide(VideFlag.Flag1, null);
        // WhyNotTappable gives a reason while something blocks the button, and null once a tap
        // would reach it. The block must be gone after 0.3 seconds.
        Assert.NotNull(Pilot.WhyNotTappable(button));
        App.Advance(0.3);
        Assert.Null(Pilot.WhyNotTappable(button));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_lost_answer_costs_one_video_and_not_all_of_them(bool comesBack)
    {
        using var game = new TestGame();
        AndroidClass.Answer("isVideoReadyStatic", () => true);
        // The video starts but no answer ever follows.
        AndroidClass.Answer("showVideoStatic", (int flag) => { });
        var answers = new List<bool>();
        AdsManager.Instance.ShowVide(VideFlag.Flag1, (_, due) => answers.Add(due));
        App.Advance(5);
        if (comesBack)
        {
            Pilot.Focus(false);
            App.Step();
            Pilot.Focus(true);
            // The return of the focus starts a short wait, after which the request is answered
            // with false. Without a change of focus, five seconds alone don't have to settle it.
            App.Advance(1.1);
            Assert.Equal([false], answers);
            Assert.False(GlobalData.IsLookVideo);
        }

        AndroidClass.Answer("showVideoStatic", (int flag) => SDKMessage.Send("afterVideo", """{"result":"0"}"""));
        // If the first request is still open, the new one settles it with false before its own
        // answer comes. Both cases therefore end with false and then true.
        AdsManager.Instance.ShowVide(VideFlag.Flag1, (_, due) => answers.Add(due));
        App.Advance(1);
        Assert.Equal([false, true], answers);
    }

    // The answer is JSON nested in a string, with strict types.
    [Theory]
    [InlineData("""{\"code\":\"200\",\"data\":{\"levelFlag\":true}}""", true)]
    [InlineData("""{\"code\":\"201\",\"data\":{\"levelFlag\":true}}""", false)]
    [InlineData("""{\"code\":200,\"data\":{\"levelFlag\":true}}""", false)]
    [InlineData("""{\"code\":\"200\",\"data\":null}""", false)]
    public void Texts_are_harmless_only_if_the_check_says_so(string result, bool isOk)
    {
        using var game = new TestGame();
        AndroidClass.Answer("checkThirdSensitiveInfoStatic", (int etype, string checkInfo, string scenestr) =>
            SDKMessage.Send("checkThirdSensitiveInfoCallback", $$"""{"result":"{{result}}"}"""));
        bool? answer = null;
        SDKToolManager.Instance.CheckThirdSensitiveInfo_M("hello", check => answer = check.IsOk, 1, "chat");
        App.Step();
        Assert.Equal(isOk, answer);
    }

    /// <summary>
    /// The store is found by the start of the name, in lower case only, and the rest is read as a
    /// signed number, so xiaomi-2 gives 3 and -2. In oppovivo7 the rest is vivo7, which is no
    /// number and becomes 0.
    /// </summary>
    [Theory]
    [InlineData("vivo12", 2, 12)]
    [InlineData("huawei", 4, 0)]
    [InlineData("xiaomi-2", 3, -2)]
    [InlineData("oppovivo7", 1, 0)]
    [InlineData("OPPO3", 0, 0)]
    [InlineData("", 0, 0)]
    public void A_channel_is_a_store_and_a_number(string name, int store, int number)
    {
        using var game = new TestGame();
        AndroidClass.Answer("getAppChannel", () => name);
        Assert.Equal((store, number), AppInfoManager.Instance.GetAppChannel_Override());
    }
}
