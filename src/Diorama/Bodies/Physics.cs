/*
 * Passes each call on to the body world of the current session, which is looked up anew every
 * time, so this class holds no settings of its own.
 */
using System.Numerics;

namespace Diorama.Bodies;

public static class Physics
{
    private static World World => Session.Current.Bodies;

    public static Vector3 Gravity { get => World.Gravity; set => World.Gravity = value; }

    public static void SetCollides(int layerA, int layerB, bool on) => World.SetCollides(layerA, layerB, on);

    public static bool Collides(int layerA, int layerB) => World.Collides(layerA, layerB);

    // Bit n of the layers stands for layer n.
    public static bool Cast(Ray ray, float length, uint layers, out RayHit hit) => World.Cast(ray, length, layers, out hit);
}
