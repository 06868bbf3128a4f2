/*
 * A table row with a first and a family name, found by id.
 */
using Brevonet;

namespace Ternalis;

public sealed class NicknameConfig : BaseConfig
{
    public int id;
    public string first = "";
    public string family = "";

    public override object UniqueID => id;
}
