using System.Globalization;
using Diorama;

namespace Brevonet;

/// <summary>
/// The registry of the framework's modules. It creates a module when it is first asked for, and calls all of them in the order of their priorities.
/// A module that throws is logged; the others go on.
/// </summary>
public static partial class GameFrameEntry
{
    private const string ModuleNamespace = "Brevonet.";

    private static readonly PerSession<ModuleList> Modules = new(() => new ModuleList());
    private static readonly PerSession<int> Games = new(() => 0);

    /// <summary>Another one after every <see cref="Shutdown()"/>; see <see cref="PerGame{T}"/>.</summary>
    internal static int GameNumber => Games.Value;

    /// <summary>Runs at the end of <see cref="Shutdown()"/>.</summary>
    public static Action? disposableActions
    {
        get => Modules.Value.DisposableActions;
        set => Modules.Value.DisposableActions = value;
    }

    public static T GetModule<T>() where T : GameFrameModule, new()
    {
        if (HaveModule<T>() is { } found)
            return found;

        CLog.DefaultLog($"创建模块==={typeof(T).Name}");
        var module = new T();
        Modules.Value.Add(module);
        return module;
    }

    /// <summary>Null when it has not been created.</summary>
    /// <exception cref="ArgumentException">The type is none of the framework's.</exception>
    public static T? HaveModule<T>() where T : GameFrameModule
    {
        if (!Origin<T>.IsHere)
            throw new ArgumentException($"You must get a Brevonet module, but '{typeof(T).FullName}' is not.");
        return Modules.Value.Find<T>();
    }

    public static Queue<GameFrameModule> GetAllModule() => new(Modules.Value.All);

    /// <summary>Initialises one module. Callers take <see cref="GetAllModule"/> and go on to the next one on a later frame, when <paramref name="done"/> has come.</summary>
    public static void Initialize(GameFrameModule module, Action? done) => module.Init(done);

    public static void Start()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        foreach (var module in Modules.Value.All)
            Guard.Run(module.Start, module.GetType().Name);
        Modules.Value.MarkStarted();
    }

    public static void Update(float elapsed, float realElapsed)
    {
        if (!Modules.Value.IsStarted)
            return;
        foreach (var module in Modules.Value.All)
            Update(module, elapsed, realElapsed);
    }

    /// <summary>Only assets arrive: for the time between <see cref="Start"/> and the game's own start.</summary>
    public static void ResourcesModuleUpdate(float elapsed, float realElapsed)
    {
        if (Modules.Value.IsStarted)
            Update(GetModule<ResourcesModule>(), elapsed, realElapsed);
    }

    public static void AfterUpdate()
    {
        if (!Modules.Value.IsStarted)
            return;
        foreach (var module in Modules.Value.All)
            Guard.Run(module.AfterUpdate, module.GetType().Name);
    }

    public static void ShutdownModule<T>() where T : GameFrameModule
    {
        if (HaveModule<T>() is not { } module)
            return;
        Modules.Value.Remove(module);
        Shutdown(module);
    }

    /// <summary>Shuts all modules down, the lowest priority first. Others may be registered and started afterwards.</summary>
    public static void Shutdown()
    {
        var modules = Modules.Value;
        foreach (var module in modules.All.Reverse())
            Shutdown(module);
        modules.Clear();

        CleanUpProcess();
        Guard.Raise(disposableActions);
        Games.Value++;
    }

    private static void Update(GameFrameModule module, float elapsed, float realElapsed)
    {
        if (!module.IsInitialized)
            module.WarnOfUse();
        try
        {
            module.Update(elapsed, realElapsed);
        }
        catch (Exception error)
        {
            Log.Error(error, module.GetType().Name);
        }
    }

    private static void Shutdown(GameFrameModule module)
    {
        module.EndWatch();
        if (module.IsInitialized)
            Guard.Run(module.Shutdown, module.GetType().Name);
        else
            Log.Warn($"{module.GetType().Name}模块没有初始化，不进行Shutdown操作");
    }

    /// <summary>Modules are asked for in every frame, and native code makes a type's name anew each time.</summary>
    private static class Origin<T>
    {
        public static readonly bool IsHere = typeof(T).FullName!.StartsWith(ModuleNamespace, StringComparison.Ordinal);
    }
}
