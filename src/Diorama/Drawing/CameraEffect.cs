using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Changes the picture of the camera on its node: outlines, blur and the like. Several work one after the other. Headless it is never asked.</summary>
public abstract class CameraEffect : Component
{
    /// <summary>Before any camera draws: the last chance to change what they will see.</summary>
    protected virtual void OnBeforePicture() { }

    /// <summary>The camera's picture is there, the interface not yet. Whatever is in <paramref name="target"/> afterwards takes its place, so it has to be filled.</summary>
    protected virtual void OnPicture(Surface source, Surface target) => source.CopyTo(target);

    internal void Prepare() => OnBeforePicture();
    internal void Apply(Surface source, Surface target) => OnPicture(source, target);

    protected override void OnEnabled() => Session.Current.Scenery.Effects.Add(this);
    protected override void OnDisabled() => Session.Current.Scenery.Effects.Remove(this);
}
