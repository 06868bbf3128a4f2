using Brevonet;

namespace Ternalis;

/// <summary>Cubes on the board that contain a prop.</summary>
public sealed class PropCubeConfig : BaseConfig
{
    public int id;
    public int[] itemList = [];

    /// <summary>Number of cubes for each prop in <see cref="itemList"/>.</summary>
    public int[] countList = [];

    public override object UniqueID => id;
}
