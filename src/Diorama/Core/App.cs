#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama;

public static class App
{
    public static IDisposable Start(AppOptions options, Action boot) => throw new NotImplementedException();
    public static void Run() { }
    public static void Step(double seconds = 1 / 60.0) { }
    public static void Advance(double seconds, double frame = 1 / 60.0) { }
    public static bool AdvanceUntil(Func<bool> done, double limit = 30, double frame = 1 / 60.0) => throw new NotImplementedException();
    public static void Quit() { }
    public static void Post(Action action) { }
    public static bool IsMainThread { get; } = default!;
    public static int TargetFps { get; set; } = default!;
    public static void Fail(string message) { }
    public static bool IsFocused { get; } = default!;
    public static event Action<bool>? FocusChanged;
    public static event Action<bool>? MinimizedChanged;
    public static event Action? Quitting;
    public static IDisposable Suspend() => throw new NotImplementedException();
    public static bool IsSuspended { get; } = default!;
}
