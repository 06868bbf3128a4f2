/*
 * Activates its node at start only if this is no release version.
 */
using Diorama.Scenes;

namespace Brevonet;

public sealed class ReleaseVerSwitch : Component
{
    protected override void OnStart() => Node.Active = !GlobalData.IsReleaseVersion;
}
