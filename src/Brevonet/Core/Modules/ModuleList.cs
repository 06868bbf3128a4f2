namespace Brevonet;

internal sealed class ModuleList
{
    public GameFrameModule[] All { get; private set; } = []; // a new array on every change, so that modules can add others in an update
    public bool IsStarted { get; private set; } // stays true after the modules have been replaced

    public Action? DisposableActions { get; set; }

    public T? Find<T>() where T : GameFrameModule
    {
        foreach (var module in All)
            if (module.GetType() == typeof(T))
                return (T)module;
        return null;
    }

    public void Add(GameFrameModule module)
    {
        var place = Array.FindIndex(All, other => other.Priority < module.Priority);
        All = place < 0 ? [.. All, module] : [.. All[..place], module, .. All[place..]];
    }

    public void Remove(GameFrameModule module) => All = [.. All.Where(other => other != module)];

    public void MarkStarted() => IsStarted = true;

    public void Clear() => All = [];
}
