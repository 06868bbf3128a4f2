using Brevonet.Debugger;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed partial class DebuggerSystem
{
    public IEnumerable<string> Paths => Pages is { } pages ? PathsOf(pages.DebuggerWindowRoot, "") : [];

    private static IEnumerable<string> PathsOf(IDebuggerWindowGroup group, string above) => group.GetDebuggerWindowNames().SelectMany(name =>
        group.GetDebuggerWindow(name) is IDebuggerWindowGroup inner ? PathsOf(inner, $"{above}{name}/") : [above + name]);

    private void RegisterPages(DebuggerManager pages)
    {
        pages.RegisterDebuggerWindow("游戏日志", _console);

        pages.RegisterDebuggerWindow("Information/System", new SystemInformationWindow());
        pages.RegisterDebuggerWindow("Information/Environment", new EnvironmentInformationWindow());
        pages.RegisterDebuggerWindow("Information/Screen", new ScreenInformationWindow());
        pages.RegisterDebuggerWindow("Information/Graphics", new GraphicsInformationWindow());
        pages.RegisterDebuggerWindow("Information/Input/Summary", new InputSummaryInformationWindow());
        pages.RegisterDebuggerWindow("Information/Input/Touch", new InputTouchInformationWindow());
        pages.RegisterDebuggerWindow("Information/Input/Location", new InputLocationInformationWindow());
        pages.RegisterDebuggerWindow("Information/Input/Acceleration", new InputAccelerationInformationWindow());
        pages.RegisterDebuggerWindow("Information/Input/Gyroscope", new InputGyroscopeInformationWindow());
        pages.RegisterDebuggerWindow("Information/Input/Compass", new InputCompassInformationWindow());
        pages.RegisterDebuggerWindow("Information/Other/Scene", new SceneInformationWindow());
        pages.RegisterDebuggerWindow("Information/Other/Path", new PathInformationWindow());
        pages.RegisterDebuggerWindow("Information/Other/Time", new TimeInformationWindow());
        pages.RegisterDebuggerWindow("Information/Other/Quality", new QualityInformationWindow());
        pages.RegisterDebuggerWindow("Information/Other/Web Player", new WebPlayerInformationWindow());

        pages.RegisterDebuggerWindow("Profiler/Summary", new ProfilerInformationWindow());
        pages.RegisterDebuggerWindow("Profiler/Memory/总览", new RuntimeMemorySummaryWindow());
        pages.RegisterDebuggerWindow("Profiler/Memory/All", new RuntimeMemoryInformationWindow(null));
        pages.RegisterDebuggerWindow("Profiler/Memory/贴图", new RuntimeMemoryInformationWindow(LoadedKind.Texture));
        pages.RegisterDebuggerWindow("Profiler/Memory/Mesh", new RuntimeMemoryInformationWindow(LoadedKind.Model));
        pages.RegisterDebuggerWindow("Profiler/Memory/材质", new RuntimeMemoryInformationWindow(LoadedKind.Material));
        pages.RegisterDebuggerWindow("Profiler/Memory/Shader", new RuntimeMemoryInformationWindow(LoadedKind.Shader));
        pages.RegisterDebuggerWindow("Profiler/Memory/动画", new RuntimeMemoryInformationWindow(LoadedKind.Animation));
        pages.RegisterDebuggerWindow("Profiler/Memory/音频", new RuntimeMemoryInformationWindow(LoadedKind.Sound));
        pages.RegisterDebuggerWindow("Profiler/Memory/Font", new RuntimeMemoryInformationWindow(LoadedKind.Font));
        pages.RegisterDebuggerWindow("Profiler/Memory/Text", new RuntimeMemoryInformationWindow(LoadedKind.Text));
        pages.RegisterDebuggerWindow("Profiler/Memory/序列化", new RuntimeMemoryInformationWindow(LoadedKind.Layout));

        pages.RegisterDebuggerWindow("Other/Settings", new SettingsWindow());
        pages.RegisterDebuggerWindow("Other/Operations", new OperationsWindow());
        pages.RegisterDebuggerWindow("Profiler/Reference Pool", new ReferencePoolInformationWindow());

        pages.RegisterDebuggerWindow("Test/Player", new PlayerTestWindow());
        pages.RegisterDebuggerWindow("Test/Windows", new WindowTestWindow());
        pages.RegisterDebuggerWindow("Test/Moments", new MomentTestWindow());
        pages.RegisterDebuggerWindow("Test/Clock", new ClockTestWindow());
    }
}
