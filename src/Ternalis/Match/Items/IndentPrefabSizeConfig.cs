using Brevonet;

namespace Ternalis;

/// <summary>A toy's model, and how to show it in the list of targets.</summary>
public sealed class IndentPrefabSizeConfig : BaseConfig
{
    public int id;
    public string name = ""; // of the model, and also the kind: toys with equal names match
    public float height;
    public int rotateX;
    public int rotateY;

    public override object UniqueID => id;

    public static IndentPrefabSizeConfig Of(string kind) => ConfigMgr.Instance.dicIndentPrefabSize.Values.First(row => row.name == kind);
}
