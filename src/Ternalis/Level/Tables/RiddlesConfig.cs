/*
 * Holds one config row identified by its numeric id; texts and the array start empty, not null.
 */
using Brevonet;

namespace Ternalis;

public sealed class RiddlesConfig : BaseConfig
{
    public int id;
    public string title = "";
    public string title2 = "";
    public int select;
    public string model = "";
    public string[] property = [];

    public override object UniqueID => id;
}
