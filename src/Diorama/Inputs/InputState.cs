using Diorama.Hosts;

namespace Diorama.Inputs;

/// <summary>Touches and keys as they stand in this frame.</summary>
internal sealed class InputState
{
    public void Add(HostEvent happened) { }

    public void Update() => Session.Current.Ui.RouteInput();
}
