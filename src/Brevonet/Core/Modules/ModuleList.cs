namespace Brevonet;

/// <summary>Modules by falling priority, equal ones in the order of creation.</summary>
internal sealed class ModuleList
{
    /// <summary>A new array for every change, so that a module may create or remove others while all are being called.</summary>
    public GameFrameModule[] All { get; private set; } = [];

    /// <summary>Stays set when the modules are shut down and others take their place.</summary>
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
