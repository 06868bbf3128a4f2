namespace Ternalis;

public enum BgType
{
    None, // a plain colour
    Texture,
}
