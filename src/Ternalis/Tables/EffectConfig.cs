/*
 * One row of the effect table, identified by its integer id.
 */
using Brevonet;

namespace Ternalis;

public sealed class EffectConfig : BaseConfig
{
    public int id;
    public int type;
    public string res = "";
    public double duration; // seconds
    public override object UniqueID => id;
}
