using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>A little cloud that carries a helper over the board. What a tap on it does is up to its creator.</summary>
public sealed class VideoCloud : FloatingCloud
{
    /// <param name="sky">Whose whole view it may cross.</param>
    public static VideoCloud Create(UiNode sky) => Assets.Now<Template>("ui/parts/propcloud")!.Create(sky).Add(new VideoCloud());

    /// <summary>Nothing flies for a prop that no cloud carries.</summary>
    public void Init(PropType prop)
    {
        if (HelperKind.Find(prop)?.Cloud is not { } skin)
            return;
        Node.Get<Skeleton>()!.Skin = skin;
        StartFlight();
    }

    /// <summary>It flies on while it fades.</summary>
    public void CloseSelf() => Cloud.Fade(0, FadeTime).Then(Node.Destroy);
}
