/*
 * Changes a node's local height and keeps X and Z.
 */
using Diorama.Scenes;

namespace Brevonet;

public static class EngineExtension
{
    public static void SetLocalPositionY(this Node node, float y) => node.LocalPosition = node.LocalPosition with { Y = y };
}
