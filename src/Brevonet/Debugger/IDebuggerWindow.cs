namespace Brevonet.Debugger;

/// <summary>A page of the debug console. Only the selected page is updated and drawn.</summary>
public interface IDebuggerWindow
{
    void Initialize(params object[] args); // once, after the registration

    void Shutdown();

    void OnEnter(); // when the page is selected

    void OnLeave();

    void OnUpdate(float elapseSeconds, float realElapseSeconds);

    void OnDraw();
}
