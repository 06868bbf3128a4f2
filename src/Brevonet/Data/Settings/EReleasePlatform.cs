/*
 * Names the platforms a build can target; None is the default value.
 */
namespace Brevonet;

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
