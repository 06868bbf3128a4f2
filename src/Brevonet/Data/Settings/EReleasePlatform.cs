namespace Brevonet;

/// <summary>The shop or platform that a build is released on.</summary>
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
