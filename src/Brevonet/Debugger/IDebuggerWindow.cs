namespace Brevonet.Debugger;

/// <summary>A page of the debug console. Only the selected page is updated and drawn.</summary>
public interface IDebuggerWindow
{
    /// <summary>Called once after registration.</summary>
    void Initialize(params object[] args);

    void Shutdown();

    /// <summary>Called when the page is selected.</summary>
    void OnEnter();

    void OnLeave();

    void OnUpdate(float elapseSeconds, float realElapseSeconds);

    void OnDraw();
}
