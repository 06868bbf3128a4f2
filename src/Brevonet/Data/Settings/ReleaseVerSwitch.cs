using Diorama.Scenes;

namespace Brevonet;

/// <summary>Shows its node in test builds only.</summary>
public sealed class ReleaseVerSwitch : Component
{
    protected override void OnStart() => Node.Active = !GlobalData.IsReleaseVersion;
}
