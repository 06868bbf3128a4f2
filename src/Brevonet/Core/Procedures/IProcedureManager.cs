namespace Brevonet;

public interface IProcedureManager
{
    /// <summary>
    /// Null until the first procedure is started; ProcedureManager throws if none have been
    /// registered.
    /// </summary>
    ProcedureBase? CurrentProcedure { get; }
    float CurrentProcedureTime { get; } // seconds

    /// <summary>
    /// For the first procedure only: the machine throws if one is already running.
    /// </summary>
    void StartProcedure<T>() where T : ProcedureBase;
    void StartProcedure(Type procedureType);
    bool HasProcedure<T>() where T : ProcedureBase;
    bool HasProcedure(Type procedureType);
    ProcedureBase? GetProcedure<T>() where T : ProcedureBase;
    ProcedureBase? GetProcedure(Type procedureType);
}
