/*
 * Calls the frame callbacks of components in the order in which they were added. Tick notes how
 * many components take part and TickLate reuses that number, so a component added between the two
 * waits for the next frame. Dead components stay in the list until Tidy, which must not run
 * between Tick and TickLate: the list would shrink below _turns and the index would run past its
 * end. While a Hold is open, Add only collects new components, and their Arrive follows when the
 * outermost hold is disposed of.
 */
namespace Diorama.Scenes;

internal sealed class ComponentSchedule(Session session)
{
    private readonly List<Component> _components = []; // in the order in which they were added, and are updated
    /// <summary>
    /// List of the innermost open hold; null when none is open, and then Add calls Arrive at once.
    /// </summary>
    private List<Component>? _held;
    private int _turns; // components that take part in this frame

    public bool HasDead { get; set; } // since the last Tidy

    public void Add(Component component)
    {
        _components.Add(component);
        if (_held != null)
            _held.Add(component);
        else
            component.Arrive();
    }

    // Callbacks of new components wait until the result is disposed of, so that a layout's whole tree exists before the first one runs.
    public IDisposable Hold() => new Holding(this);

    public void TickFixed()
    {
        // Read once, so components added by a callback wait for the next pass.
        var count = _components.Count;
        for (var i = 0; i < count; i++)
        {
            var component = _components[i];
            if (component.IsOn && component.HasStarted && Runs(component))
                component.TickFixed();
        }
    }

    public void Tick()
    {
        _turns = _components.Count;
        for (var i = 0; i < _turns; i++)
        {
            var component = _components[i];
            if (component.IsOn && Runs(component))
                component.Tick(Delta(component));
        }
    }

    public void TickLate()
    {
        for (var i = 0; i < _turns; i++)
        {
            var component = _components[i];
            if (component.IsOn && component.HasStarted && Runs(component))
                component.TickLate(Delta(component));
        }
    }

    public void Tidy()
    {
        if (!HasDead)
            return;
        HasDead = false;
        _components.RemoveAll(static component => !component.IsAlive);
    }

    private bool Runs(Component component) => !session.IsFrozen || component.Node.Realm == Realm.System;

    private float Delta(Component component) =>
        (float)(component.Node.Realm == Realm.System ? session.Time.AlwaysDelta : session.Time.GameDelta);

    /// <summary>
    /// Nested holds form a chain through _outer, so they must be disposed of in reverse order.
    /// </summary>
    private sealed class Holding : IDisposable
    {
        private readonly ComponentSchedule _schedule;
        private readonly List<Component>? _outer;
        private readonly List<Component> _held = [];

        public Holding(ComponentSchedule schedule)
        {
            _schedule = schedule;
            _outer = schedule._held;
            schedule._held = _held;
        }

        public void Dispose()
        {
            // Restored first: a component added by an Arrive below must not land in the list that
            // ForEach is walking, which would throw.
            _schedule._held = _outer;
            if (_outer != null)
                _outer.AddRange(_held);
            else
                _held.ForEach(static component => component.Arrive());
            _held.Clear();
        }
    }
}
