/*
 * Sorts solids by how they move: Free ones accept velocities, and World.FindWall treats the others
 * as walls.
 */
namespace Diorama.Bodies;

public enum SolidKind { Fixed, Held, Free }
