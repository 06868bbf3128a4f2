using System.Numerics;

namespace Diorama.Bodies;

public static class Physics
{
    private static World World => Session.Current.Bodies;

    public static Vector3 Gravity { get => World.Gravity; set => World.Gravity = value; }

    /// <summary>Whether solids of these layers collide. By default all do.</summary>
    public static void SetCollides(int layerA, int layerB, bool on) => World.SetCollides(layerA, layerB, on);

    public static bool Collides(int layerA, int layerB) => World.Collides(layerA, layerB);

    /// <summary>Finds the nearest solid that a ray hits. In <paramref name="layers"/>, bit n stands for layer n.</summary>
    public static bool Cast(Ray ray, float length, uint layers, out RayHit hit) => World.Cast(ray, length, layers, out hit);
}
