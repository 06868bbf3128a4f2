namespace Brevonet.Debugger;

/// <summary>A page of the debug console. Only the selected one is updated and drawn.</summary>
public interface IDebuggerWindow
{
    /// <summary>Once, right after it has been registered.</summary>
    void Initialize(params object[] args);

    void Shutdown();

    /// <summary>The tester has chosen the page.</summary>
    void OnEnter();

    void OnLeave();

    void OnUpdate(float elapseSeconds, float realElapseSeconds);

    void OnDraw();
}
