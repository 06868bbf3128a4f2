/*
 * Keeps one component on a lasting node that links the game with the device's services. InitSDK
 * creates the other managers on its first call and only restores listeners and settings on later
 * ones. Device messages reach the handlers registered in OnAdded, which pass them on as events,
 * messages or calls to a manager. The component also remembers whether each function is open and
 * applies that to the buttons bound to it. OnFrame turns the back key into a message and the exit
 * dialog while nothing covers the home screen.
 */
using System.Numerics;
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

    /// <summary>
    /// Filled by the first query or by SetSDKFunctionState. A stored state is returned until a
    /// query asks for a refresh.
    /// </summary>
    private readonly Dictionary<SDKOpenFunction, bool> _states = [];
    private readonly Dictionary<SDKOpenFunction, List<Button>> _buttons = [];
    private readonly List<IVyrVideoBtn> _videoButtons = [];
    private Action<string>? _startGame;
    private bool _isSilentWithoutVideo;

    public static bool useCommonGameActHelper => true; // one class answers for all services

    public event Action<string>? BackPressed; // with the key's code

    public static VyrSDKManager Instance
    {
        get
        {
            // A destroyed manager counts as missing, so the first use after Shutdown builds a new
            // one with no states, no buttons and IsInstance false. InitSDK must then run again.
            if (Current.Value is { IsAlive: true } manager)
                return manager;
            var added = Current.Value = new VyrSDKManager();
            return new Node(ObjectName, Stage.Lasting).Add(added);
        }
    }

    /// <summary>
    /// True suppresses the message of ShowNoVideo. InitSDK sets it back to false.
    /// </summary>
    public static bool CloseAdsTips { get => Instance._isSilentWithoutVideo; set => Instance._isSilentWithoutVideo = value; }

    public static bool IsXYXNativeMode => AppSetting.IsXYXNativeMode; // for a host with its own SDK

    public static bool IsIgnoreSDK => AppSetting.IsIgnoreSDK;

    public ISDK? OtherPlatformSdk // replaces the device's services on such a host
    {
        get;
        set
        {
            field = value;
            AndroidClass.Forget();
            CLog.DefaultLog($"设置其他渠道SDK：{value}");
        }
    }

    public bool IsInstance { get; private set; } // the managers exist
    public bool IsIgnoreBackKey { get; set; } // in a level the game handles the key itself

    // Whatever lies above home takes the key for itself, also windows that are just opening or closing.
    private static bool IsCovered =>
        UiRoot.At(new Vector2(View.Width, View.Height) / 2) is { } top && !UiRoot.Of(UiLayer.UIMain).All<UiNode>().Contains(top);

    /// <summary>Must be called at the start, and again after the game has removed all listeners.</summary>
    public static void InitSDK()
    {
        Log.Info($"初始化SDK: useCommonGameActHelper={useCommonGameActHelper} 请确保keep_sign_code=0");
        CloseAdsTips = false;
        VideoBtnManager.InvalidateVideoBtnData();
        // The component itself already exists here, because setting CloseAdsTips created it.
        // IsInstance tells whether the managers were created too.
        if (Instance.IsInstance)
        {
            ReportManager.Instance.InitReportManager();
            AppUserManager.Instance.ListenToServer();
            AppUserManager.Instance.SetDriveEvaluateProcedure(null);
            AdsManager.Instance.IsOpenAdsRepory = false;
            return;
        }

        VideoServices.Current = new SDKVideoServices();
        // The values are discarded. Each Instance is read only so that its manager exists from now
        // on.
        _ = (AdsManager.Instance, IapManager.Instance, ReportManager.Instance, AppInfoManager.Instance, AppUserManager.Instance, SDKToolManager.Instance);
        Instance.AddSdkComponent<TestModeGesture>();
        // Set last, since OnFrame ignores the back key until it is true.
        Instance.IsInstance = true;
    }

    /// <summary>
    /// Adds at most one component of a type, so repeated calls do no harm.
    /// </summary>
    public void AddSdkComponent<T>() where T : Component, new()
    {
        if (Node.First<T>() is null)
            Node.Add(new T());
    }

    /// <summary>
    /// Without refresh, a stored state wins over OpenFunctions. With refresh, or on the first
    /// query, GetState decides and its answer replaces the stored one.
    /// </summary>
    public bool GetSDKOpenFunctionState(SDKOpenFunction function, bool refresh)
    {
        if (refresh || !_states.TryGetValue(function, out var isOpen))
            SetSDKFunctionState(function, isOpen = GetState(function));
        return isOpen;
    }

    /// <summary>
    /// Asks OpenFunctions directly and leaves the stored state alone.
    /// </summary>
    public bool GetState(SDKOpenFunction function) => OpenFunctions.IsOpen(function);

    /// <summary>
    /// Doesn't touch the bound buttons. They follow at the next ReshsdkFunctionBtnState.
    /// </summary>
    public void SetSDKFunctionState(SDKOpenFunction function, bool isOpen) => _states[function] = isOpen;

    /// <summary>
    /// Can be called repeatedly with the same buttons: a button already bound to the function is
    /// skipped and gets no second click action.
    /// </summary>
    public void BindFunctionBtn(SDKOpenFunction function, IEnumerable<Button> buttons, IEnumerable<object>? args = null) // args is ignored
    {
        if (!_buttons.TryGetValue(function, out var bound))
            _buttons[function] = bound = [];
        bound.RemoveAll(button => !button.IsAlive);
        // Except also drops duplicates within the argument, so a button passed twice is still
        // bound once.
        foreach (var button in buttons.Except(bound).ToArray())
        {
            bound.Add(button);
            // A function without a click action still controls whether its buttons are shown.
            if (OpenFunctions.ClickOf(function) is { } click)
                button.AddClick(click);
        }
        ReshsdkFunctionBtnState(function);
    }

    /// <summary>
    /// Uses the stored state if there is one. A function without buttons is fine.
    /// </summary>
    public void ReshsdkFunctionBtnState(SDKOpenFunction function)
    {
        var isOpen = GetSDKOpenFunctionState(function, refresh: false);
        foreach (var button in _buttons.GetValueOrDefault(function) ?? [])
            button.Active = isOpen;
    }

    public void BindVideoBtn(IVyrVideoBtn button)
    {
        if (!_videoButtons.Contains(button))
            _videoButtons.Add(button);
        // Gives the new button its state at once, but updates all the others as well.
        CheckVideoIsReady();
    }

    /// <summary>
    /// Does nothing while video ads are closed, so the buttons then keep the state they had.
    /// </summary>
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
        // Only buttons that implement IAlive can be recognised as destroyed. Others stay in the
        // list.
        _videoButtons.RemoveAll(button => button is IAlive { IsAlive: false });
        // Runs over a copy, so that a button may bind another one while its state is being set.
        foreach (var button in _videoButtons.ToArray())
            button.SetButtonState(isReady ? BtnState.Active : BtnState.ActiveNotClick);
    }

    /// <summary>
    /// Holds a single action: a later call replaces the earlier one.
    /// </summary>
    public void AdddStartGameAction(Action<string> start) => _startGame = start; // the device may request another game of the app

    /// <summary>
    /// Expects JSON with a "code". Without one, the event isn't raised.
    /// </summary>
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

    public void notifyScreenSizeChanged(string data)
    {
        Log.Info($"notifyScreenSizeChanged:{data}");
        AdsManager.Instance.NotifyScreenSizeChanged();
    }

    public void showEngineGame(string data)
    {
        Log.Info($"收到平台层启动游戏需求:{data}");
        var game = Util.DataParse(data)["gameName"];
        // A request that comes before an action is registered is dropped, not kept for later.
        if (_startGame is null)
        {
            Log.Info("没有启动游戏的回调");
            return;
        }
        Log.Info($"The device starts '{game}'.");
        _startGame(game);
    }

    public void applicationWillResignActive(string data = "") => MsgDispatcher.SendMessage(GlobalEventType.ApplicationWillResignActive);

    /// <summary>
    /// Destroys the whole node, and with it the components added by AddSdkComponent.
    /// </summary>
    public void Shutdown() => Node.Destroy(); // the next use creates everything again

    /// <summary>
    /// Shows the message only if tips aren't silenced and no video is ready.
    /// </summary>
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
        // The cheap checks come first. IsCovered searches the interface, so it runs only in a
        // frame in which the key went down.
        if (!IsInstance || IsIgnoreBackKey || !Input.WentDown(Key.Escape) || IsCovered)
            return;
        // Listeners hear of the key before the exit dialog opens. Both happen for the same press.
        MsgDispatcher.SendMessage(GlobalEventType.AndroidBackKey);
        SDKToolManager.Instance.ShowExitDialog();
    }
}
