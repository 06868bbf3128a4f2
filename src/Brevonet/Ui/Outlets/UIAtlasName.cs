namespace Brevonet;

public static class UIAtlasName
{
    /// <summary>The icons of the props.</summary>
    public const string UIAtlas_Prop = "prop";
}
