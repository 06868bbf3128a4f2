using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Changes the picture of the camera on its node, for example with outlines or blur. Effects run in order. Never called when headless.</summary>
public abstract class CameraEffect : Component
{
    /// <summary>Runs before any camera draws, so that the scene can still be changed.</summary>
    protected virtual void OnBeforePicture() { }

    /// <summary>Runs after the camera and before the UI. <paramref name="target"/> replaces the picture, so it must be filled completely.</summary>
    protected virtual void OnPicture(Surface source, Surface target) => source.CopyTo(target);

    internal void Prepare() => OnBeforePicture();
    internal void Apply(Surface source, Surface target) => OnPicture(source, target);

    protected override void OnEnabled() => Session.Current.Scenery.Effects.Add(this);
    protected override void OnDisabled() => Session.Current.Scenery.Effects.Remove(this);
}
