/*
 * Measures the download speed as an average over the last RecordInterval seconds.
 * RecordDownloadedLength collects lengths in nodes, and Update makes the nodes older, removes
 * outdated ones and recalculates CurrentSpeed about once per UpdateInterval. Setting either
 * interval discards what has been measured.
 */
namespace Brevonet;

public sealed class DownloadCounter
{
    private readonly BrevonetLinkedList<DownloadCounterNode> _nodes = new();
    private float _updateInterval; // seconds between two measurements
    private float _recordInterval; // seconds that are averaged
    private float _accumulator;
    private float _timeLeft;

    public DownloadCounter(float updateInterval, float recordInterval) => (UpdateInterval, RecordInterval) = (updateInterval, recordInterval);

    public float CurrentSpeed { get; private set; } // bytes per second of real time

    public float UpdateInterval
    {
        get => _updateInterval;
        set
        {
            _updateInterval = value > 0 ? value : throw new BrevonetException("Update interval is invalid.");
            Shutdown();
        }
    }

    public float RecordInterval
    {
        get => _recordInterval;
        set
        {
            _recordInterval = value > 0 ? value : throw new BrevonetException("Record interval is invalid.");
            Shutdown();
        }
    }

    public void RecordDownloadedLength(int length)
    {
        if (length <= 0)
            return;
        // Lengths go to the newest node until it is UpdateInterval seconds old, which keeps the
        // list short.
        if (_nodes.Last is { Value: var newest } && newest.ElapseSeconds < UpdateInterval)
            newest.DownloadedLength += length;
        else
            _nodes.AddLast(new DownloadCounterNode { DownloadedLength = length });
    }

    public void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (_nodes.Count == 0)
            return;

        // The time measured so far, up to the full window. With a window of 10 seconds, 3000 bytes
        // after 2 seconds give a speed of 1500 and not 300.
        _accumulator = Math.Min(_accumulator + realElapseSeconds, RecordInterval);
        _timeLeft -= realElapseSeconds;
        foreach (var node in _nodes)
            node.ElapseSeconds += realElapseSeconds;
        // Nodes are added at the end, so the oldest is first and the loop can stop at the first
        // one that is young enough.
        while (_nodes.First is { } oldest && oldest.Value.ElapseSeconds >= RecordInterval)
            _nodes.Remove(oldest);
        if (_nodes.Count == 0)
        {
            // Sets the speed to 0 at once, without waiting for the next measurement.
            Shutdown();
            return;
        }
        if (_timeLeft > 0)
            return;

        var sum = 0L;
        foreach (var node in _nodes)
            sum += node.DownloadedLength;
        CurrentSpeed = _accumulator > 0 ? sum / _accumulator : 0;
        // Adding keeps the overshoot: at -0.2 with an interval of 1, the next measurement is due
        // in 0.8 seconds.
        _timeLeft += UpdateInterval;
    }

    public void Shutdown()
    {
        _nodes.Clear();
        (CurrentSpeed, _accumulator, _timeLeft) = (0, 0, 0);
    }
}

public sealed class DownloadCounterNode
{
    public int DownloadedLength { get; set; }
    public float ElapseSeconds { get; set; } // seconds of real time since the period began
}
