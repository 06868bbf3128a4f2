namespace Brevonet;

public interface IFsmManager
{
    int Count { get; }

    bool HasFsm<T>(string name = "") where T : class;

    /// <summary>Returns null if there is no such machine.</summary>
    IFsm<T>? GetFsm<T>(string name = "") where T : class;

    FsmBase[] GetAllFsms();
    IFsm<T> CreateFsm<T>(T owner, params FsmState<T>[] states) where T : class;
    IFsm<T> CreateFsm<T>(string name, T owner, params FsmState<T>[] states) where T : class;

    /// <returns>False if there is no such machine.</returns>
    bool DestroyFsm<T>(string name = "") where T : class;

    /// <inheritdoc cref="DestroyFsm{T}(string)"/>
    bool DestroyFsm<T>(IFsm<T> fsm) where T : class;
}
