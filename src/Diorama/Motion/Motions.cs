/*
 * Holds the running tweens and advances them once per Step, and tells them when a newer tween or a
 * caller wants them to end.
 */
using Diorama.Scenes;

namespace Diorama.Motion;

internal sealed class Motions(Session session)
{
    private readonly List<Tween> _running = []; // oldest first

    public Tween Add(Tween tween)
    {
        _running.Add(tween);
        return tween;
    }

    public void Step()
    {
        // Callbacks may add tweens during the loop. These lie behind the count and start in the
        // next frame.
        var count = _running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = _running[i];
            if (tween.IsPart || tween.IsPaused || tween.IsOver || tween.Birth == session.Time.Frame)
                continue;
            var time = tween.Time;
            if (!session.IsFrozen || time == TimeKind.Always)
                tween.Advance(session.Time.Delta(time));
        }
        // Parts leave the list, because their timeline advances them instead.
        _running.RemoveAll(static tween => tween.IsPart || tween.IsOver);
    }

    public void MakeRoom(IAlive target, Channels channels, Tween newcomer)
    {
        for (var i = 0; i < _running.Count; i++)
            _running[i].Yield(target, channels, newcomer);
    }

    public void EndAll(IAlive target, bool finish)
    {
        for (var i = 0; i < _running.Count; i++)
            _running[i].EndFor(target, finish);
    }
}
