/*
 * Payload of a start request, naming the scene for GameLoadAndStar.
 */
namespace Ternalis;

public sealed class GameLoadData
{
    public string seceneName = "";
}
