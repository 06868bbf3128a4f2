using Brevonet;

namespace Ternalis;

/// <summary>A model of the board, and how the list of targets shows it.</summary>
public sealed class IndentPrefabSizeConfig : BaseConfig
{
    public int id;

    /// <summary>The model and, by it, the kind: equal names match.</summary>
    public string name = "";

    public float height;
    public int rotateX;
    public int rotateY;

    public override object UniqueID => id;
}
