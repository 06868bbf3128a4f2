namespace Brevonet;

internal sealed class EveryHandleEntry(TimeModule.EveryHandle handle, int maxTime)
{
    private float _curTime;

    public void Step(int id, int remaining, float elapsed)
    {
        _curTime += elapsed;
        if (_curTime < maxTime)
            return;
        _curTime = 0;
        handle(id, remaining);
    }
}
