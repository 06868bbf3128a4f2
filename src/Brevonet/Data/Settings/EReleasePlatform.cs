namespace Brevonet;

/// <summary>The store or platform for which a build is released.</summary>
public enum EReleasePlatform
{
    None,
    RPAndroid,
    RPGoogle,
    RPIOS,
    RPWebGL,
    RPWebGL_WX,
    RPWebGL_DY,
}
