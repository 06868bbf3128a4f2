using Diorama;

namespace Workshop.Play.Wild;

/// <summary>Knows for how long each rule has been broken: much is allowed for the moment that it takes things to move.</summary>
internal sealed class Watch
{
    private readonly Dictionary<string, double> _brokenSince = [];

    /// <exception cref="Fault">It has been broken for too long.</exception>
    public void Expect(string rule, bool isKept, double patience, Func<string>? details = null)
    {
        if (isKept)
            _brokenSince.Remove(rule);
        else if (_brokenSince.TryAdd(rule, Clock.AlwaysNow) && patience > 0)
            return;
        else if (Clock.AlwaysNow - _brokenSince[rule] >= patience)
            throw new Fault(rule, details?.Invoke() ?? "");
    }
}
