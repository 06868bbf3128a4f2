/*
 * Merges focus changes, minimizing and explicit requests into one pause state, and announces each
 * change of that state through MsgDispatcher. Sources rank by their order in PauseSource: a higher
 * one takes over a running pause, and a lower one cannot end it. Until Init has run, focus changes
 * and pause requests are ignored. The object also starts the loading of the game information and
 * answers domain lookups.
 */
using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>The framework's permanent object in the scene. It receives focus and pause events, and keeps track of why the game is paused.</summary>
public sealed class BrevonetHost : Component
{
    private DomainData _domains = new();
    private PauseSource _source = PauseSource.AppFocus;
    private bool _isInitialized;
    private bool _hasFocus = App.IsFocused;

    public PauseState State { get; private set; }

    /// <summary>Must be called before the modules start, because they need values that this object loads.</summary>
    public static void Init()
    {
        Log.Info("初始化BrevonetHost");
        GetInstance()._isInitialized = true;
    }

    public static BrevonetHost GetInstance() => Lasting<BrevonetHost>.Instance;

    public void SetPause(bool pause, PauseSource source)
    {
        if (!_isInitialized)
            return;

        // A pause held by AppPause survives a resume from AppFocus, but one from AppPause or
        // ActiveTriggerPause ends it.
        if (pause)
            Pause(source);
        else if (State == PauseState.Pause && source >= _source)
            Resume(source);
    }

    public void LoadDomainData() => DomainData.Load(AppSetting.DomainTableUrl, table => _domains = table).Watch("domain table");

    public string GetDomainValue(string gameName, DType type, string businessName) => _domains.GetValue(gameName, type, businessName);

    protected override void OnAdded()
    {
        Node.Add(new AutoSave());
        App.FocusChanged += ChangeFocus;
        App.MinimizedChanged += ChangeMinimized;
    }

    protected override void OnStart() => GameFrameEntry.LoadGameInfoTable().Watch("game information");

    protected override void OnRemoved()
    {
        App.FocusChanged -= ChangeFocus;
        App.MinimizedChanged -= ChangeMinimized;
    }

    private void ChangeFocus(bool hasFocus)
    {
        if (!_isInitialized)
            return;

        // Listeners hear only real changes of focus, while SetPause below runs on every event.
        if (_hasFocus != hasFocus)
        {
            _hasFocus = hasFocus;
            MsgDispatcher.SendMessage(GlobalEventType.GameFocus, hasFocus);
        }
        SetPause(!hasFocus, PauseSource.AppFocus);
    }

    private void ChangeMinimized(bool isMinimized) => SetPause(isMinimized, PauseSource.AppPause);

    private void Pause(PauseSource source)
    {
        // A further request can only raise the source and is not announced again. After AppFocus
        // and then AppPause, regaining focus alone no longer resumes the game.
        if (State == PauseState.Pause)
        {
            if (source > _source)
                _source = source;
            return;
        }

        State = PauseState.Pause;
        _source = source;
        Announce();
    }

    private void Resume(PauseSource source)
    {
        // _source is left as it was, so the announcement names the source that held the pause, not
        // the one that ended it.
        State = PauseState.Normal;
        CLog.DefaultLog(source == _source
            ? $"GamePause：游戏继续  来源[{source}]"
            : $"GamePause：被更高优先级来源解除暂停  来源[{source}]  当前状态来源[{_source}]");
        Announce();
    }

    private void Announce() => MsgDispatcher.SendMessage(GlobalEventType.NewGamePause, State == PauseState.Pause, _source);
}
