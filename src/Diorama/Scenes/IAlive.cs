/*
 * Lets other code ask whether an object still counts as alive.
 */
namespace Diorama.Scenes;

public interface IAlive
{
    bool IsAlive { get; }
}
