/*
 * Runs the phases of the game as states of one Fsm that has this manager as its owner. Register
 * must come first, as it creates the machine; StartProcedure then enters the first phase, and the
 * other members pass their questions on to the machine. Shutdown destroys it, after which Register
 * is needed again.
 */
using System.Reflection;

namespace Brevonet;

public sealed class ProcedureManager : GameFrameModule, IProcedureManager
{
    private IFsmManager? _machines;
    private IFsm<IProcedureManager>? _machine;

    public override int Priority => ModulePriority.ProcedurePriority;

    /// <summary>
    /// The cast holds because Register accepts nothing but ProcedureBase.
    /// </summary>
    public ProcedureBase? CurrentProcedure => (ProcedureBase?)Machine.CurrentState;

    public float CurrentProcedureTime => Machine.CurrentStateTime;

    private IFsm<IProcedureManager> Machine => _machine ?? throw new BrevonetException("You must initialize procedure first.");

    /// <summary>
    /// Reports at once, so the callback given to Initialize runs before that call returns.
    /// </summary>
    public override void Init() => ReportInitialized();

    public override void Shutdown()
    {
        // Register sets the manager before the machine, so a machine implies a manager here.
        if (_machine is not null)
            _machines!.DestroyFsm(_machine);
        _machine = null;
        _machines = null;
        base.Shutdown();
    }

    public void Register(params ProcedureBase[] procedures)
    {
        _machines = GameFrameEntry.GetModule<FsmManager>();
        _machine = _machines.CreateFsm<IProcedureManager>(this, procedures);
    }

    public void StartProcedure<T>() where T : ProcedureBase => StartProcedure(typeof(T));

    public void StartProcedure(Type procedureType) => Machine.Start(procedureType);

    public bool HasProcedure<T>() where T : ProcedureBase => HasProcedure(typeof(T));

    public bool HasProcedure(Type procedureType) => Machine.HasState(procedureType);

    public ProcedureBase? GetProcedure<T>() where T : ProcedureBase => GetProcedure(typeof(T));

    public ProcedureBase? GetProcedure(Type procedureType) => (ProcedureBase?)Machine.GetState(procedureType);

    /// <summary>
    /// Returns the types named in the attributes, not the classes that carry them. If the game
    /// library can't be loaded, the list is empty.
    /// </summary>
    public static List<Type> FindProcedureTypes() =>
    [
        .. from type in Utility.LibraryUtility.LoadGameLibrary()?.GetExportedTypes() ?? []
           let mark = type.GetCustomAttributes<ProcedureTypeAttribute>(inherit: false).FirstOrDefault()
           where mark is not null
           select mark.ProcedureType,
    ];
}
