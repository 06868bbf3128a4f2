using Diorama;

namespace Workshop.Play.Wild;

/// <summary>Measures how long each rule has been broken, since most may be broken briefly while things move.</summary>
internal sealed class Watch
{
    private readonly Dictionary<string, double> _brokenSince = [];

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
