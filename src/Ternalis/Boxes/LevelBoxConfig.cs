using Brevonet;

namespace Ternalis;

public sealed class LevelBoxConfig : BaseConfig
{
    public int ID;
    public int Lv; // number of levels to win
    public List<ListArrayInt> Gift = []; // [prop, count]; for lives, the count is minutes without limit

    public override object UniqueID => ID;
}
