/*
 * Carries what World.Cast found, in world space; after a miss it is default, with null references.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Bodies;

public readonly record struct RayHit(Node Node, Solid Solid, Vector3 Point, Vector3 Normal, float Distance);
