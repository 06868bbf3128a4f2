namespace Ternalis;

/// <summary>Parameters for starting a level.</summary>
public sealed class GameLoadData
{
    public string seceneName = "";
}
