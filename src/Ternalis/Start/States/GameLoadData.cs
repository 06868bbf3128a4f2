namespace Ternalis;

/// <summary>What a start asks for.</summary>
public sealed class GameLoadData
{
    public string seceneName = "";
}
