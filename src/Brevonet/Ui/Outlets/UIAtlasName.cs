namespace Brevonet;

public static class UIAtlasName
{
    /// <summary>The props' icons.</summary>
    public const string UIAtlas_Prop = "prop";
}
