/*
 * Holds the modules of the running game and drives them through a fixed cycle. GetModule creates a
 * module and files it by priority, Initialize prepares it, and Start runs the Start method of
 * those present and opens the gate for the update calls. The host then calls Update each frame.
 * Shutdown ends the modules in reverse order, empties the list and raises the game number, which
 * makes PerGame values start afresh.
 */
using System.Globalization;
using Diorama;

namespace Brevonet;

/// <summary>The framework's modules. They are created on first use and called in order of priority.</summary>
public static partial class GameFrameEntry
{
    private const string ModuleNamespace = "Brevonet.";

    private static readonly PerSession<ModuleList> Modules = new(() => new ModuleList());
    private static readonly PerSession<int> Games = new(() => 0);

    internal static int GameNumber => Games.Value; // increases with every Shutdown; see PerGame

    public static Action? disposableActions
    {
        get => Modules.Value.DisposableActions;
        set => Modules.Value.DisposableActions = value;
    }

    /// <summary>
    /// Only creates and registers the module. The caller must still pass it to Initialize, and a
    /// module created after Start doesn't get its Start method called.
    /// </summary>
    public static T GetModule<T>() where T : GameFrameModule, new()
    {
        if (HaveModule<T>() is { } found)
            return found;

        CLog.DefaultLog($"创建模块==={typeof(T).Name}");
        var module = new T();
        Modules.Value.Add(module);
        return module;
    }

    /// <summary>
    /// Returns null if the module hasn't been created. The match is on the exact class, so asking
    /// for a base class doesn't find a derived module.
    /// </summary>
    public static T? HaveModule<T>() where T : GameFrameModule
    {
        if (!Origin<T>.IsHere)
            throw new ArgumentException($"You must get a Brevonet module, but '{typeof(T).FullName}' is not.");
        return Modules.Value.Find<T>();
    }

    /// <summary>
    /// The queue is a copy in order of priority, so ModuleStart can empty it without touching the
    /// list.
    /// </summary>
    public static Queue<GameFrameModule> GetAllModule() => new(Modules.Value.All);

    public static void Initialize(GameFrameModule module, Action? done) => module.Init(done);

    public static void Start()
    {
        // Numbers are then parsed and printed with a decimal point (1.5, not 1,5), whatever the
        // device's language.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        foreach (var module in Modules.Value.All)
            Guard.Run(module.Start, module.GetType().Name);
        Modules.Value.MarkStarted();
    }

    public static void Update(float elapsed, float realElapsed)
    {
        if (!Modules.Value.IsStarted)
            return;
        // Add and Remove replace the array, so this loop finishes over the modules that were there
        // when it began.
        foreach (var module in Modules.Value.All)
            Update(module, elapsed, realElapsed);
    }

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
        // Removed before it is shut down, so HaveModule no longer finds it while its Shutdown
        // runs.
        Modules.Value.Remove(module);
        Shutdown(module);
    }

    public static void Shutdown()
    {
        var modules = Modules.Value;
        // Low priorities go first, so a module can still use those of higher priority while it
        // shuts down. All stay findable until Clear.
        foreach (var module in modules.All.Reverse())
            Shutdown(module);
        modules.Clear();

        CleanUpProcess();
        Guard.Raise(disposableActions);
        // Comes last: a PerGame value written during the clean-up still carries the old number,
        // say 0, and is reset when it is next read under number 1.
        Games.Value++;
    }

    private static void Update(GameFrameModule module, float elapsed, float realElapsed)
    {
        // Only warns; the module is updated all the same.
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
        // Otherwise the timeout of a module that is still initialising could fail the app after
        // the module is gone.
        module.EndWatch();
        if (module.IsInitialized)
            Guard.Run(module.Shutdown, module.GetType().Name);
        else
            Log.Warn($"{module.GetType().Name}模块没有初始化，不进行Shutdown操作");
    }

    // Caches type names: modules are looked up every frame, and native code builds the name anew each time.
    private static class Origin<T>
    {
        public static readonly bool IsHere = typeof(T).FullName!.StartsWith(ModuleNamespace, StringComparison.Ordinal);
    }
}
