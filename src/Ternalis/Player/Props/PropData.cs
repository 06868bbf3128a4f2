/*
 * Stores how many of one prop the player has.
 */
namespace Ternalis;

public sealed class PropData
{
    public int Count;
    public int PropId;
}
