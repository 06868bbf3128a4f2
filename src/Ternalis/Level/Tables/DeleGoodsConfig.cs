/*
 * Holds one config row identified by its text id; texts and the array start empty, not null.
 */
using Brevonet;

namespace Ternalis;

public sealed class DeleGoodsConfig : BaseConfig
{
    public string id = "";
    public string title = "";
    public string title2 = "";
    public int select;
    public string model = "";
    public int[] belong = [];

    public override object UniqueID => id;
}
