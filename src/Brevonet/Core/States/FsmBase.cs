/*
 * The view of a state machine without its owner's type, so that machines of different owners can
 * be updated and shut down alike; Fsm does the work.
 */
namespace Brevonet;

public abstract class FsmBase(string? name)
{
    /// <summary>
    /// Never null: a machine without a name has an empty one.
    /// </summary>
    public string Name { get; } = name ?? "";

    public string FullName => Utility.Text.GetFullName(OwnerType, Name);

    public abstract Type OwnerType { get; }
    public abstract int FsmStateCount { get; }
    public abstract bool IsRunning { get; }
    public abstract bool IsDestroyed { get; }
    public abstract string? CurrentStateName { get; }
    public abstract float CurrentStateTime { get; }

    public abstract void Update(float elapsed, float realElapsed);
    public abstract void Shutdown();
}
