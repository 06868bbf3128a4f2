using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Logs whether English is among a build's languages. For checking builds.</summary>
public sealed class LocalLangLibrary : Component
{
    public LocalELangLibrary localLibrary { get; set; } = LocalELangLibrary.ZH_CN;

    protected override void OnFrame(float delta) => Log.Info(localLibrary.HasFlag(LocalELangLibrary.EN) ? "True" : "False");
}
