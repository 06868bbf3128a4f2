/*
 * Draws the living particles of an effect as sprites on the flat canvas. The two public methods,
 * one for the UI and one for the 3D world, bring each particle to a middle, a direction and a
 * scale in UI units. Both then call the private Draw, which derives size, color and angle from the
 * particle's age and adds the sprite.
 */
using System.Numerics;
using Diorama.Drawing.Effects;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

internal static class ParticlePainter
{
    // Particles fade out over this many UI units at the sides of a view narrower than the window, instead of being cut off.
    private const float Brink = 120;

    // In the UI. The shift leads from the nodes' position to the drawn one.
    public static void Draw(FlatCanvas canvas, Particles effect, in Matrix4x4 shift, in FlatColors colors)
    {
        // Particles with trails are already placed in world coordinates, so the node's matrix
        // would move them twice.
        var place = (effect.Spec.Trails ? Matrix4x4.Identity : effect.Node.World) * shift;
        // The first row is where the x axis ends up, so its length is the scale and its angle the
        // turn: (0, 2) means twice the size, turned by 90 degrees.
        var scale = new Vector2(place.M11, place.M12).Length();
        var turn = MathF.Atan2(place.M12, place.M11);
        foreach (ref readonly var particle in effect.Alive)
        {
            var middle = Vector3.Transform(particle.Place, place);
            var way = Vector3.TransformNormal(particle.Speed, place);
            Draw(canvas, effect.Spec, particle, new Vector2(middle.X, middle.Y), new Vector2(way.X, way.Y), scale, turn, colors);
        }
    }

    // In the 3D world.
    public static void Draw(FlatCanvas canvas, Particles effect, Viewpoint viewpoint, Letterbox frame)
    {
        var colors = new FlatColors(1, Look.Plain);
        var trails = effect.Spec.Trails;
        ref readonly var place = ref effect.Node.World;
        var size = trails ? 1 : effect.Node.WorldScale.X;
        foreach (ref readonly var particle in effect.Alive)
        {
            var world = trails ? particle.Place : Vector3.Transform(particle.Place, place);
            var way = trails ? particle.Speed : Vector3.TransformNormal(particle.Speed, place);
            var seen = viewpoint.ToScreen(world);
            // Nearer than the near plane, or behind the camera, the projection is of no use.
            if (seen.Z < viewpoint.Near)
                continue;
            // Projects a second point slightly ahead to get the direction on the screen. Only its
            // angle matters, not the length of the step.
            var ahead = viewpoint.ToScreen(world + way * 0.01f);
            var scale = size * frame.UiSize.Y / viewpoint.HeightAt(seen.Z);
            Draw(canvas, effect.Spec, particle, frame.ToUi(new Vector2(seen.X, seen.Y)), new Vector2(ahead.X - seen.X, ahead.Y - seen.Y), scale, 0, colors);
        }
    }

    private static void Draw(FlatCanvas canvas, ParticleSpec spec, in Particle particle, Vector2 middle, Vector2 way, float scale, float turn, in FlatColors colors)
    {
        if (spec.Sprites.Count == 0)
            return;
        // An index past the end takes the last sprite.
        var sprite = spec.Sprites[Math.Min(particle.Sprite, spec.Sprites.Count - 1)];
        var age = particle.Age / particle.Life;
        var size = At(spec.Size, age) * particle.Scale * scale;
        var color = ColorAt(spec.Color, age);
        var tint = spec.Tints[particle.Tint];
        // Aligned sprites point their upper side along the way: straight up is 90 degrees, which
        // leaves an angle of 0.
        var angle = spec.IsAligned ? MathF.Atan2(way.Y, way.X) - MathF.PI / 2 : particle.Angle + turn;
        // With a view 1000 wide, a middle at 470 is 30 from the side, so its share is 30 / 120 =
        // 0.25.
        var share = canvas.EndsInWindow ? Math.Clamp((canvas.View.X / 2 - MathF.Abs(middle.X)) / Brink, 0, 1) : 1;
        canvas.Particle(sprite, middle, size, angle, colors.PackClear(new Rgba(color.R * tint.R, color.G * tint.G, color.B * tint.B, color.A * tint.A * share), spec.Shines));
    }

    private static float At(IReadOnlyList<float> steps, float age)
    {
        var (step, share) = StepAt(steps.Count, age);
        // At the last step the share is 0, so the step after it is not read.
        return share == 0 ? steps[step] : float.Lerp(steps[step], steps[step + 1], share);
    }

    private static Rgba ColorAt(IReadOnlyList<Rgba> steps, float age)
    {
        var (step, share) = StepAt(steps.Count, age);
        return share == 0 ? steps[step] : Rgba.Blend(steps[step], steps[step + 1], share);
    }

    /// <summary>
    /// Spreads the steps evenly over the life and needs at least one. With three steps, age 0.75
    /// gives 1.5, thus step 1 and share 0.5; age 1 gives step 2 and share 0.
    /// </summary>
    private static (int Step, float Share) StepAt(int count, float age)
    {
        var at = Math.Clamp(age, 0, 1) * (count - 1);
        var step = Math.Min((int)at, count - 1);
        return (step, step == count - 1 ? 0 : at - step);
    }
}
