namespace Brevonet;

/// <summary>Modules by descending priority, then in the order of creation.</summary>
internal sealed class ModuleList
{
    /// <summary>Replaced on every change, so that modules can create or remove others during an update.</summary>
    public GameFrameModule[] All { get; private set; } = [];

    /// <summary>Stays true after the modules have been shut down and replaced.</summary>
    public bool IsStarted { get; private set; }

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
