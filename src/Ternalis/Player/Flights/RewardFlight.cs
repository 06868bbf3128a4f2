/*
 * Flies a number of objects from a start to a target and reports their arrival. The Start methods
 * set the number of objects outstanding and choose a motion; Send places each object and starts
 * it, and Arrive reports it and destroys it. Destruction leads to Count, which calls onLast when
 * none are left. Use an instance for one flight only, since all its objects share _left and
 * _flying.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

internal sealed class RewardFlight(UiNode parent, Vector3 start, Vector3 target, Action? onEach, Action? onLast, bool sound)
{
    private const float Interval = 0.1f;
    private const float SpringTime = 0.2f;
    private const float FlyTime = 0.6f;
    private const float StraightTime = 0.3f;
    /// <summary>
    /// World units per second: 9 units take 0.8 seconds, so longer ways take longer.
    /// </summary>
    private const float CurveSpeed = 9 / 0.8f;
    private const float CurveInterval = 0.6f;

    /// <summary>
    /// Returned to the caller as the live list: objects join when sent and leave when destroyed.
    /// </summary>
    private readonly List<Node> _flying = [];
    /// <summary>
    /// Objects not yet counted as finished. With a count of 0 it never falls to zero from above, so
    /// onLast doesn't run.
    /// </summary>
    private int _left;

    public IReadOnlyList<Node> Start(string path, int count, FlightKind kind, float delay) =>
        Load(path, count, Way(kind, delay));

    public IReadOnlyList<Node> Start(Template template, int count, FlightKind kind, float delay)
    {
        // Set before the first Send, which may count an object at once if the parent is gone.
        _left = count;
        for (var index = 0; index < count; index++)
            Send(GlobalEngineAPI.Instantiate(template), index, Way(kind, delay));
        return _flying;
    }

    public IReadOnlyList<Node> StartCurved(string path, int count, float shape)
    {
        // The point the path bends through, relative to the start. Other shapes bend at the start
        // itself.
        var bend = start + shape switch { 0 => new Vector3(-1, -3, 0), 1 => new(0, -3, 0), 2 => new(-1, -1, 0), _ => default };
        var time = Vector3.Distance(start, target) / CurveSpeed;
        // Starts are spread over 0.6 seconds whatever the count: 3 objects leave after 0, 0.2 and
        // 0.4 seconds.
        return Load(path, count, (item, index) => item.MoveAlong([bend, target], time).With(Ease.InQuad).After(CurveInterval / count * index));
    }

    /// <summary>
    /// Objects leave 0.1 seconds apart on top of the common delay. Only the straight way skips the
    /// spreading.
    /// </summary>
    private Func<Node, int, Tween> Way(FlightKind kind, float delay) => (item, index) =>
        kind == FlightKind.Burst ? Burst(item, delay + index * Interval) : item.Move(target, StraightTime).After(delay + index * Interval);

    private IReadOnlyList<Node> Load(string path, int count, Func<Node, int, Tween> fly)
    {
        _left = count;
        for (var i = 0; i < count; i++)
        {
            // The callback needs its own copy; the loop variable is shared and may have moved on
            // when the prefab arrives.
            var index = i;
            ResLoadHelper.LoadPrefab(path, info => Send(info.Instantiate(), index, fly));
        }
        return _flying;
    }

    private void Send(Node? item, int index, Func<Node, int, Tween> fly)
    {
        // Objects that can't be shown count as arrived, so that onLast always runs.
        if (item is null || !parent.IsAlive)
        {
            item?.Destroy();
            Arrive(null, index);
            return;
        }

        _flying.Add(item);
        item.SetParent(parent);
        item.Position = start;
        // Runs on real time. Arrive destroys the object, which triggers the handler below.
        fly(item, index).On(TimeKind.Real).Then(() => Arrive(item, index));
        // Count objects destroyed during their flight, otherwise the end would never be reached.
        item.Destroyed += () => Count(item);
    }

    private Timeline Burst(Node item, float delay)
    {
        // After halving, each object drops 1 unit and strays at most half a unit in x and z.
        var spread = new Vector3(RandomHelper.Random(-10, 9) / 10f, -2, RandomHelper.Random(-10, 9) / 10f) * 0.5f;
        return new Timeline()
            .At(delay, item.Move(start + spread, SpringTime).With(Ease.OutQuad))
            .Add(item.Move(target, FlyTime).With(Ease.InQuad));
    }

    /// <summary>
    /// Also called for objects that couldn't be shown, so onEach and Landed don't miss them. The
    /// sound belongs to index 0 and plays once per flight.
    /// </summary>
    private void Arrive(Node? item, int index)
    {
        GameControl.I.Land(target);
        onEach?.Invoke();
        if (sound && index == 0)
            Sounds.Play(AudioParams.AUDIO_GET_REWORD);
        // Without an object there is no Destroyed event, so it is counted directly; counting both
        // ways would end the flight too early.
        if (item is null)
            Count(null);
        else
            item.Destroy();
    }

    private void Count(Node? item)
    {
        if (item is not null)
            _flying.Remove(item);
        if (--_left == 0)
            onLast?.Invoke();
    }
}
