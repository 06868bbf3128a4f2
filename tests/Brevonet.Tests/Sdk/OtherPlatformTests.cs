/*
 * Checks who answers when the game calls the SDK managers: the Android bridge at first, the object
 * in OtherPlatformSdk once the platform type changes, and nobody while IsIgnoreSDK is set. HostSdk
 * and Handler override the SDK's base classes and record what reaches them, so the tests compare
 * return values and recorded calls. One test walks over the operations of ISDK by reflection and
 * then inspects the table of bound delegates inside AndroidClass. The rest cover events that are
 * reported once and the lookup of domains in a JSON file. Each test opens its own TestGame first.
 */
using System.Reflection;
using Diorama;
using VyrSDK;

namespace Brevonet.Tests.Sdk;

public sealed class OtherPlatformTests
{
    [Fact]
    public void On_another_platform_its_own_SDK_answers_everything()
    {
        using var game = new TestGame();
        AndroidClass.Answer("getDeviceId", () => "phone");
        var host = new HostSdk();
        // Registering the host is not enough to use it: the next assertion still gets "phone",
        // because the platform type has not changed yet.
        VyrSDKManager.Instance.OtherPlatformSdk = host;
        Assert.Equal("phone", AppInfoManager.Instance.GetDeviceId());

        AppSetting.EPlatformType = EReleasePlatform.RPWebGL_DY;
        SDKToolManager.Instance.ShowToast("hello");
        SDKToolManager.Instance.CleanAllFileCache();
        // Of these three operations HostSdk overrides only GetDeviceId, so 0 and true are what
        // callers get for operations that a host leaves alone.
        Assert.Equal(("host", 0, true), (AppInfoManager.Instance.GetDeviceId(), AppInfoManager.Instance.GetStartNum(), IapManager.Instance.IsSupportPayStatic()));
        Assert.Equal(["hello", "cleaned"], host.Told);
        // The host's GetAppChannel returns null, and the result must still be a pair of zeros and
        // not an exception.
        Assert.Equal((0, 0), AppInfoManager.Instance.GetAppChannel_Override());

        // The host stays registered and the platform type stays set, so the empty answers show
        // that this flag outranks both.
        AppSetting.IsIgnoreSDK = true;
        Assert.Equal(("", false), (AppInfoManager.Instance.GetDeviceId(), IapManager.Instance.IsSupportPayStatic()));
    }

    // Methods are matched by name and arguments, so a changed type would silently disconnect one.
    [Fact]
    public void Every_operation_of_another_SDK_is_found()
    {
        using var game = new TestGame();
        VyrSDKManager.Instance.OtherPlatformSdk = new HostSdk();
        AppSetting.EPlatformType = EReleasePlatform.RPWebGL_DY;
        object[] managers = [AdsManager.Instance, IapManager.Instance, ReportManager.Instance, AppInfoManager.Instance, AppUserManager.Instance, SDKToolManager.Instance];
        // DeclaredOnly keeps out what ISDK inherits, such as ToString, which is no SDK operation.
        foreach (var operation in typeof(ISDK).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
        {
            Type[] types = [.. operation.GetParameters().Select(static parameter => parameter.ParameterType)];
            // The managers share out the operations, so "?." passes over those without a method of
            // this name and exact parameter types. The results are dropped; the calls matter
            // because they fill the table read below.
            foreach (var manager in managers)
                manager.GetType().GetMethod(operation.Name, types)?.Invoke(manager, [.. types.Select(Something)]);
        }

        // Some methods log errors for these arguments.
        game.TakeErrors();
        // The field is private and found by its name and exact type, so renaming or retyping it
        // breaks this test at run time, not at compile time. A null value marks a method and
        // signature for which no match was found.
        var bound = ((PerSession<Dictionary<(string Method, Type Signature), Delegate?>>)typeof(AndroidClass).GetField("Others", BindingFlags.NonPublic | BindingFlags.Static)!.GetValue(null)!).Value;
        Assert.Empty(bound.Where(static pair => pair.Value is null).Select(static pair => pair.Key.Method));
        // Without a lower bound the check above would also pass if the loop had bound nothing at
        // all.
        Assert.InRange(bound.Count, 200, 400);

        // Makes a harmless argument for a parameter type: "" for strings, four default elements
        // for arrays, the zero value for structs and numbers, null for other references.
        static object? Something(Type type) => type == typeof(string) ? "" : type.IsArray ? Array.CreateInstance(type.GetElementType()!, 4) : type.IsValueType ? Activator.CreateInstance(type) : null;
    }

    [Fact]
    public void The_host_of_mini_games_hears_each_event_once_for_all_time()
    {
        using var game = new TestGame();
        var (manager, handler) = (new WXSdkManager(), new Handler());
        // Handler would answer true, so false shows that the manager copes without a handler
        // before Init.
        Assert.False(manager.AdsIsReady());
        manager.Init(handler);
        manager.OnNewEventOnlyOnce("first", "{}");
        manager.OnNewEventOnlyOnce("first", "{}");
        // The files outlive the restart, and "first" must stay silent afterwards while the new
        // "second" gets through.
        game.Restart();
        manager.OnNewEventOnlyOnce("first", "{}");
        manager.OnNewEventOnlyOnce("second", "{}");
        Assert.Equal(["first", "second"], handler.Events);
    }

    [Fact]
    public void The_hosts_of_a_build_are_found_by_game_and_business()
    {
        // The key "a" stands in two entries with one domain each, so a search that stops at the
        // first entry with the right key would miss "chat". An empty business name finds the entry
        // called "default".
        using var game = new TestGame(("domain.json", """
            {"publish":{"domain":"policy"},"game":[{"game_key":"a","domains":[{"biz":"default","domain":"first"}]},{"game_key":"a","domains":[{"biz":"chat","domain":"second"}]}],"sdk":{"pay":{"domain":"shop"}}}
            """));
        Assert.Null(DomainIsolationMgr.GetPubliish());
        DomainIsolationMgr.LoadDomainCongfig();
        Assert.Equal(("first", "second", "policy"), (DomainIsolationMgr.GetGameDonmain("a", ""), DomainIsolationMgr.GetGameDonmain("a", "chat"), DomainIsolationMgr.GetPubliish()));
        // The file has no "rn" entry. It keeps its place in the result as an empty string, so
        // results line up with the requested businesses.
        Assert.Equal(["shop", ""], DomainIsolationMgr.GetSDKDomain([XYXSDKBiz.pay, XYXSDKBiz.rn]));
        // Counts the errors logged since the game began, including those from the call before
        // loading.
        Assert.Equal(2, game.TakeErrors().Count);
    }

    private sealed class HostSdk : ISDK
    {
        /// <summary>
        /// Both overrides write to this one list, so the order of calls across methods is checked
        /// too.
        /// </summary>
        public List<string> Told { get; } = [];

        public override string GetDeviceId() => "host";

        public override string GetAppChannel() => null!; // unknown to this host

        public override void ShowToast(string msg) => Told.Add(msg);

        public override void CleanAllFileCache() => Told.Add("cleaned");
    }

    private sealed class Handler : WXSdkHandler
    {
        public List<string> Events { get; } = [];

        public override void Update() { }
        public override void CreateBanner(List<WXCreateBannerAdParam> banners) { }
        public override void CreateInterstitial(List<WXCreateInterstitialAdParam> interstitials) { }
        public override void CreateVideo(List<WXCreateRewardedVideoAdParam> videos) { }
        public override void ShowBanner() { }
        public override void HideBanner() { }
        public override void ShowInterstitial() { }
        public override void ShowVideo(Action<string, bool> done) { }
        /// <summary>
        /// Always true, so that a false seen by a test can only come from the manager.
        /// </summary>
        public override bool AdsIsReady() => true;
        public override void ReportEventNow(string name, string label) { }
        public override void ReportEventCount(string name, string label, int type) { }
        public override void OnNewEvent(string eventId, string jsonProperties) => Events.Add(eventId);
        public override void ShareAppMessage(string title, string imgURL) { }
        public override string GetOnlineConfigParams(string key) => "";
        public override void ShowToast(string message) { }
        public override WXAccountInfo GetAccountInfoSync() => new();
    }
}
