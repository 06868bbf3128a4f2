using Brevonet;

namespace Ternalis;

/// <summary>Cubes on the board that hold a prop.</summary>
public sealed class PropCubeConfig : BaseConfig
{
    public int id;
    public int[] itemList = [];

    /// <summary>How many cubes of the prop at the same place of <see cref="itemList"/>.</summary>
    public int[] countList = [];

    public override object UniqueID => id;
}
