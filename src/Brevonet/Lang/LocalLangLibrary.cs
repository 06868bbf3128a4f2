using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>For a look at the languages of a build: writes into the log whether English is among them.</summary>
public sealed class LocalLangLibrary : Component
{
    public LocalELangLibrary localLibrary { get; set; } = LocalELangLibrary.ZH_CN;

    protected override void OnFrame(float delta) => Log.Info(localLibrary.HasFlag(LocalELangLibrary.EN) ? "True" : "False");
}
