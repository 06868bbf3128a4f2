using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>A small cloud that carries a helper across the board. Its creator handles taps on it.</summary>
public sealed class VideoCloud : FloatingCloud
{
    public static VideoCloud Create(UiNode sky) => Assets.Now<Template>("ui/parts/propcloud")!.Create(sky).Add(new VideoCloud());

    public void Init(PropType prop) // without a picture for this prop, it doesn't fly
    {
        if (HelperKind.Find(prop)?.Cloud is not { } skin)
            return;
        Node.Get<Skeleton>()!.Skin = skin;
        StartFlight();
    }

    public void CloseSelf() => Cloud.Fade(0, FadeTime).Then(Node.Destroy);
}
