using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Ui;

namespace VyrSDK;

/// <summary>The permanent object with all managers for the device's services. It stores their switches and handles the back key.</summary>
public sealed class VyrSDKManager : Component
{
    private const string ObjectName = "VyrSDKManager";
    private const string NoVideoText = "Sdk_NoAdsTips";

    private static readonly PerSession<VyrSDKManager?> Current = new(() => null);

    private readonly Dictionary<SDKOpenFunction, bool> _states = [];
    private readonly Dictionary<SDKOpenFunction, List<Button>> _buttons = [];
    private readonly List<IVyrVideoBtn> _videoButtons = [];
    private Action<string>? _startGame;
    private bool _isSilentWithoutVideo;

    /// <summary>Always true: one class answers for all services.</summary>
    public static bool useCommonGameActHelper => true;

    /// <summary>Called with the key's code.</summary>
    public event Action<string>? BackPressed;

    public static VyrSDKManager Instance
    {
        get
        {
            if (Current.Value is { IsAlive: true } manager)
                return manager;
            var added = Current.Value = new VyrSDKManager();
            return new Node(ObjectName, Stage.Lasting).Add(added);
        }
    }

    /// <summary>Shows no message when a video button without a video is tapped.</summary>
    public static bool CloseAdsTips { get => Instance._isSilentWithoutVideo; set => Instance._isSilentWithoutVideo = value; }

    /// <summary>True if the build is for a host with its own SDK.</summary>
    public static bool IsXYXNativeMode => AppSetting.IsXYXNativeMode;

    public static bool IsIgnoreSDK => AppSetting.IsIgnoreSDK;

    /// <summary>Replaces the device's services on such a host.</summary>
    public ISDK? OtherPlatformSdk
    {
        get;
        set
        {
            field = value;
            AndroidClass.Forget();
            CLog.DefaultLog($"设置其他渠道SDK：{value}");
        }
    }

    /// <summary>True when the managers exist.</summary>
    public bool IsInstance { get; private set; }

    /// <summary>Leaves the back key to the game while a level is played.</summary>
    public bool IsIgnoreBackKey { get; set; }

    /// <summary>Must be called at the start, and again after the game has removed all listeners.</summary>
    public static void InitSDK()
    {
        Log.Info($"初始化SDK: useCommonGameActHelper={useCommonGameActHelper} 请确保keep_sign_code=0");
        CloseAdsTips = false;
        VideoBtnManager.InvalidateVideoBtnData();
        if (Instance.IsInstance)
        {
            ReportManager.Instance.InitReportManager();
            AppUserManager.Instance.ListenToServer();
            AppUserManager.Instance.SetDriveEvaluateProcedure(null);
            AdsManager.Instance.IsOpenAdsRepory = false;
            return;
        }

        VideoServices.Current = new SDKVideoServices();
        _ = (AdsManager.Instance, IapManager.Instance, ReportManager.Instance, AppInfoManager.Instance, AppUserManager.Instance, SDKToolManager.Instance);
        AddSdkComponent<TestModeGesture>();
        Instance.IsInstance = true;
    }

    /// <summary>Adds a build's own manager, unless it exists.</summary>
    public static void AddSdkComponent<T>() where T : Component, new()
    {
        if (Instance.Node.First<T>() is null)
            Instance.Node.Add(new T());
    }

    public bool GetSDKOpenFunctionState(SDKOpenFunction function, bool refresh)
    {
        if (refresh || !_states.TryGetValue(function, out var isOpen))
            SetSDKFunctionState(function, isOpen = GetState(function));
        return isOpen;
    }

    /// <summary>Asks the service itself.</summary>
    public bool GetState(SDKOpenFunction function) => OpenFunctions.IsOpen(function);

    public void SetSDKFunctionState(SDKOpenFunction function, bool isOpen) => _states[function] = isOpen;

    public void BindFunctionBtn(SDKOpenFunction function, IEnumerable<Button> buttons)
    {
        if (!_buttons.TryGetValue(function, out var bound))
            _buttons[function] = bound = [];
        bound.RemoveAll(button => !button.IsAlive);
        foreach (var button in buttons.Except(bound).ToArray())
        {
            bound.Add(button);
            if (OpenFunctions.ClickOf(function) is { } click)
                button.AddClick(click);
        }
        ReshsdkFunctionBtnState(function);
    }

    /// <summary>Shows or hides the buttons bound to the function.</summary>
    public void ReshsdkFunctionBtnState(SDKOpenFunction function)
    {
        var isOpen = GetSDKOpenFunctionState(function, refresh: false);
        foreach (var button in _buttons.GetValueOrDefault(function) ?? [])
            button.Active = isOpen;
    }

    /// <summary>Keeps the button informed whether a video is available.</summary>
    public void BindVideoBtn(IVyrVideoBtn button)
    {
        if (!_videoButtons.Contains(button))
            _videoButtons.Add(button);
        CheckVideoIsReady();
    }

    public void CheckVideoIsReady()
    {
        if (SDKExtension.IsOpen(SDKOpenFunction.AdsVideo))
            ChangeVideoBtnState(AdsManager.Instance.isVideoReady());
    }

    public void ChangeVideoBtnState(bool isReady)
    {
        if (!SDKExtension.IsOpen(SDKOpenFunction.AdsVideo))
            return;
        SetSDKFunctionState(SDKOpenFunction.VideoIsReady, isReady);
        _videoButtons.RemoveAll(button => button is IAlive { IsAlive: false });
        foreach (var button in _videoButtons.ToArray())
            button.SetButtonState(isReady ? BtnState.Active : BtnState.ActiveNotClick);
    }

    /// <summary>Sets the action for when the device requests another game of the app.</summary>
    public void AdddStartGameAction(Action<string> start) => _startGame = start;

    public void onBackPressedCallback(string data)
    {
        var code = Util.DataParse(data)["code"];
        Log.Info($"解析的PressedCallbackdic为:{Secrets.Hide(data)}");
        Log.Info($"PressedCallback Code: {code}");
        if (code.Length > 0)
            Guard.Raise(BackPressed, code);
        else
            Log.Info("callback data invalid");
    }

    public void onBackPressedCallbackIOS(string data) => onBackPressedCallback(data);

    /// <summary>Called after a change of the window's size.</summary>
    public void notifyScreenSizeChanged(string data)
    {
        Log.Info($"notifyScreenSizeChanged:{data}");
        AdsManager.Instance.NotifyScreenSizeChanged();
    }

    public void showEngineGame(string data)
    {
        Log.Info($"收到平台层启动游戏需求:{data}");
        var game = Util.DataParse(data)["gameName"];
        if (_startGame is null)
        {
            Log.Info("没有启动游戏的回调");
            return;
        }
        Log.Info($"The device starts '{game}'.");
        _startGame(game);
    }

    /// <summary>Called when the player switches to another program.</summary>
    public void applicationWillResignActive(string data) => MsgDispatcher.SendMessage(GlobalEventType.ApplicationWillResignActive);

    /// <summary>Ends all services. They are created again on the next use.</summary>
    public void Shutdown() => Node.Destroy();

    internal static void ShowNoVideo()
    {
        if (!CloseAdsTips && !SDKExtension.IsOpen(SDKOpenFunction.VideoIsReady))
            SDKToolManager.Instance.ShowToast(BrevonetLang.Get(NoVideoText));
    }

    protected override void OnAdded()
    {
        SDKMessage.Receive(onBackPressedCallback);
        SDKMessage.Receive(onBackPressedCallbackIOS);
        SDKMessage.Receive(notifyScreenSizeChanged);
        SDKMessage.Receive(showEngineGame);
        SDKMessage.Receive(applicationWillResignActive);
    }

    protected override void OnFrame(float delta)
    {
        if (!IsInstance || IsIgnoreBackKey || !Input.WentDown(Key.Escape))
            return;
        MsgDispatcher.SendMessage(GlobalEventType.AndroidBackKey);
        SDKToolManager.Instance.ShowExitDialog();
    }
}
