using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Draws a model at its node's position.</summary>
public sealed class Figure : Component
{
    public Model? Model { get; set; }
    public Material? Material { get; set; } // null: the model's own
    public Shading? Shading { get; set; } // null: that of the material
    public Rgba Tint { get; set; } = new(1, 1, 1);
    public Outline? Outline { get; set; }
    public bool CastsShadow { get; set; } = true;

    // Around the model, in world space.
    public Bounds Bounds => Model == null ? new Bounds(Node.Position, Vector3.Zero) : Placing.Around(Model.Bounds, Node.World);

    internal bool IsSeenBy(Camera camera, Viewpoint viewpoint, out Bounds bounds)
    {
        bounds = default;
        if (Model is not { } model || !camera.Shows(Node))
            return false;
        bounds = Placing.Around(model.Bounds, Node.World);
        return bounds.Size != Vector3.Zero && viewpoint.Sees(bounds);
    }

    protected override void OnEnabled() => Session.Current.Scenery.Figures.Add(this);
    protected override void OnDisabled() => Session.Current.Scenery.Figures.Remove(this);
}
