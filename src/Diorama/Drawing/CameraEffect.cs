using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Changes the picture of the camera on its node, for example with outlines or blur. Effects run in order. Never called when headless.</summary>
public abstract class CameraEffect : Component
{
    protected virtual void OnBeforePicture() { } // before any camera draws, so that the scene can still be changed

    // After the camera and before the UI. The target replaces the picture, so it must be filled completely.
    protected virtual void OnPicture(Surface source, Surface target) => source.CopyTo(target);

    internal void Prepare() => OnBeforePicture();
    internal void Apply(Surface source, Surface target) => OnPicture(source, target);

    protected override void OnEnabled() => Session.Current.Scenery.Effects.Add(this);
    protected override void OnDisabled() => Session.Current.Scenery.Effects.Remove(this);
}
