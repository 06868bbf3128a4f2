/*
 * Creates, updates and shuts down state machines, each stored under a full name built from the
 * owner type and a name that may be empty. CreateFsm enters a machine in the dictionary, which
 * serves lookups, and in the list, which keeps the updates in order of creation. DestroyFsm and
 * Shutdown remove it from both, so the two collections must change together.
 */
using Diorama;

namespace Brevonet;

public sealed class FsmManager : GameFrameModule, IFsmManager
{
    private readonly Dictionary<string, FsmBase> _machines = [];
    private readonly List<FsmBase> _updated = [];

    public override int Priority => ModulePriority.FsmPriority;

    public int Count => _machines.Count;

    public override void Init() => ReportInitialized();

    public override void Update(float elapsed, float realElapsed)
    {
        // An index loop tolerates changes to the list: a machine created during another's update
        // is appended and updated in the same pass.
        for (var i = 0; i < _updated.Count; i++)
        {
            var machine = _updated[i];
            if (machine.IsDestroyed)
                continue;

            // A machine that throws is logged, and the others still get their update.
            try
            {
                machine.Update(elapsed, realElapsed);
            }
            catch (Exception error)
            {
                Log.Error(error, machine.FullName);
            }
        }
    }

    public override void Shutdown()
    {
        // Loops over a copy, because creating a machine during a shutdown would break an
        // enumeration of the dictionary itself.
        foreach (var machine in _machines.Values.ToArray())
            machine.Shutdown();
        _machines.Clear();
        _updated.Clear();
        base.Shutdown();
    }

    public bool HasFsm<T>(string name = "") where T : class => GetFsm<T>(name) is not null;

    public IFsm<T>? GetFsm<T>(string name = "") where T : class =>
        (IFsm<T>?)_machines.GetValueOrDefault(Utility.Text.GetFullName(typeof(T), name));

    public FsmBase[] GetAllFsms() => [.. _machines.Values];

    public IFsm<T> CreateFsm<T>(T owner, params FsmState<T>[] states) where T : class => CreateFsm("", owner, states);

    public IFsm<T> CreateFsm<T>(string name, T owner, params FsmState<T>[] states) where T : class
    {
        var fullName = Utility.Text.GetFullName(typeof(T), name);
        // Checked before construction, so a duplicate name throws without a second machine being
        // built.
        if (_machines.ContainsKey(fullName))
            throw new BrevonetException($"Already exist FSM '{fullName}'.");

        var machine = new Fsm<T>(name, owner, states);
        _machines.Add(fullName, machine);
        _updated.Add(machine);
        return machine;
    }

    public bool DestroyFsm<T>(string name = "") where T : class
    {
        var fullName = Utility.Text.GetFullName(typeof(T), name);
        if (!_machines.TryGetValue(fullName, out var machine))
            return false;

        machine.Shutdown();
        _machines.Remove(fullName);
        _updated.Remove(machine);
        return true;
    }

    public bool DestroyFsm<T>(IFsm<T> fsm) where T : class =>
        fsm is null ? throw new BrevonetException("FSM is invalid.") : DestroyFsm<T>(fsm.Name);
}
