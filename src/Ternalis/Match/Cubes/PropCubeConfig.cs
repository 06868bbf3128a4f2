using Brevonet;

namespace Ternalis;

/// <summary>Cubes on the board that contain a prop.</summary>
public sealed class PropCubeConfig : BaseConfig
{
    public int id;
    public int[] itemList = [];
    public int[] countList = []; // cubes for each prop in itemList

    public override object UniqueID => id;
}
