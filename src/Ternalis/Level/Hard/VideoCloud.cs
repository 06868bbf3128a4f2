using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>A small cloud that carries a helper across the board. Its creator handles taps on it.</summary>
public sealed class VideoCloud : FloatingCloud
{
    /// <param name="sky">The cloud can move across its whole area.</param>
    public static VideoCloud Create(UiNode sky) => Assets.Now<Template>("ui/parts/propcloud")!.Create(sky).Add(new VideoCloud());

    /// <summary>Hides the cloud if it has no picture for this prop.</summary>
    public void Init(PropType prop)
    {
        if (HelperKind.Find(prop)?.Cloud is not { } skin)
            return;
        Node.Get<Skeleton>()!.Skin = skin;
        StartFlight();
    }

    /// <summary>Fades out while still moving.</summary>
    public void CloseSelf() => Cloud.Fade(0, FadeTime).Then(Node.Destroy);
}
