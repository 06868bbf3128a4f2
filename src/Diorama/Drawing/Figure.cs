using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Draws a model at its node's position.</summary>
public sealed class Figure : Component
{
    public Model? Model { get; set; }

    /// <summary>Null: the model's own material.</summary>
    public Material? Material { get; set; }

    /// <summary>Null: the material's shading.</summary>
    public Shading? Shading { get; set; }

    public Rgba Tint { get; set; } = new(1, 1, 1);
    public Outline? Outline { get; set; }
    public bool CastsShadow { get; set; } = true;

    /// <summary>The box around the model, in world space.</summary>
    public Bounds Bounds => Model == null ? new Bounds(Node.Position, Vector3.Zero) : Placing.Around(Model.Bounds, Node.World);

    internal bool IsSeenBy(Camera camera, Viewpoint viewpoint, out Bounds bounds)
    {
        bounds = default;
        if (Model is not { } model || Node.Realm != Realm.World || (camera.Layers >> Node.Layer & 1) == 0)
            return false;
        bounds = Placing.Around(model.Bounds, Node.World);
        return bounds.Size != Vector3.Zero && viewpoint.Sees(bounds);
    }

    protected override void OnEnabled() => Session.Current.Scenery.Figures.Add(this);
    protected override void OnDisabled() => Session.Current.Scenery.Figures.Remove(this);
}
