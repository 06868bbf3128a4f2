namespace Ternalis;

public enum BgType
{
    /// <summary>A plain colour.</summary>
    None,
    Texture,
}
