/*
 * Keeps the atlas name "prop" as a shared constant.
 */
namespace Brevonet;

public static class UIAtlasName
{
    public const string UIAtlas_Prop = "prop";
}
