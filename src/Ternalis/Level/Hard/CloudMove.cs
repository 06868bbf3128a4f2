using Brevonet;
using Diorama.Motion;

namespace Ternalis;

// The cloud moves all the time, but is only visible while it hides a part of the board.
public sealed class CloudMove : FloatingCloud
{
    public void Init()
    {
        this.Listen(RowMessages.CloudComes, () => OnOpenShelter());
        this.Listen(RowMessages.CloudLeaves, () => OnCloseShelter());
        Cloud.Opacity = 0;
        StartFlight();
    }

    public void CloseSelf() => Node.Destroy();

    public void OnOpenShelter(params object[] unused) => Cloud.Fade(1, FadeTime);

    public void OnCloseShelter(params object[] unused) => Cloud.Fade(0, FadeTime);
}
