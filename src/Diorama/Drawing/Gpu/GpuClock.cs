namespace Diorama.Drawing.Gpu;

/// <summary>Measures the GPU time of a frame. The result arrives some frames later, so that nothing has to wait for it.</summary>
internal sealed unsafe class GpuClock : IDisposable
{
    private uint _query;
    private bool _isRunning;
    private bool _isAsked;

    public void Begin()
    {
        if (_isAsked)
            return;
        if (_query == 0)
        {
            uint id;
            Gl.GenQueries(1, &id);
            _query = id;
        }

        Gl.BeginQuery(Gl.TimeElapsed, _query);
        _isRunning = true;
    }

    public void End()
    {
        if (!_isRunning)
            return;
        Gl.EndQuery(Gl.TimeElapsed);
        (_isRunning, _isAsked) = (false, true);
    }

    public float? Take() // in milliseconds; each result is returned once
    {
        if (!_isAsked)
            return null;
        uint answer;
        Gl.GetQueryObjectuiv(_query, Gl.QueryResultAvailable, &answer);
        if (answer == 0)
            return null;
        _isAsked = false;
        Gl.GetQueryObjectuiv(_query, Gl.QueryResult, &answer);
        return answer / 1e6f;
    }

    public void Dispose()
    {
        fixed (uint* query = &_query)
            Gl.DeleteQueries(1, query);
    }
}
