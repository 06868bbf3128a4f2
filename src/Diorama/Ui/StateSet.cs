/*
 * Keeps the current page of a named state and passes each change on to the registered targets.
 * Setting Page searches for the name and goes through Index, which stores the value, reapplies the
 * rules and then raises Changed. An unknown page only logs a warning and leaves the state as it
 * was.
 */
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A state of a layout with several pages. Attributes can depend on the current page.</summary>
public sealed class StateSet
{
    private readonly List<(object Target, PageRule Rule)> _followers = [];
    private int _index;

    internal StateSet(string name, IReadOnlyList<string> pages)
    {
        Name = name;
        Pages = pages;
    }

    public event Action<StateSet>? Changed;

    public string Name { get; }
    public IReadOnlyList<string> Pages { get; }

    public int Index
    {
        get => _index;
        set
        {
            if (value == _index)
                return;
            if (value < 0 || value >= Pages.Count)
            {
                Log.Warn($"State '{Name}' has no page {value}.");
                return;
            }
            var former = _index;
            // Stored before Turn, which hands _index to the rules, so listeners of Changed find
            // the targets already updated.
            _index = value;
            Turn(former);
            Guard.Raise(Changed, this);
        }
    }

    public string Page
    {
        get => Pages[_index];
        set
        {
            for (var i = 0; i < Pages.Count; i++)
            {
                if (Pages[i] != value)
                    continue;
                Index = i;
                return;
            }
            Log.Warn($"State '{Name}' has no page '{value}'.");
        }
    }

    internal void Add(object target, PageRule rule)
    {
        _followers.Add((target, rule));
        // Applied at once, since Turn runs only on a change.
        rule.Apply(target, _index);
    }

    private void Turn(int former)
    {
        _followers.RemoveAll(static follower => follower.Target is IAlive { IsAlive: false });
        // Counting by index lets a rule add followers while it is applied; a foreach would throw.
        for (var i = 0; i < _followers.Count; i++)
        {
            var (target, rule) = _followers[i];
            if (rule.Differs(former, _index))
                rule.Apply(target, _index);
        }
    }
}
