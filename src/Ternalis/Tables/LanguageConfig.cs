/*
 * One text of the game with a field for each language, identified by a string id. Fields start as
 * empty strings instead of null.
 */
using Brevonet;

namespace Ternalis;

public sealed class LanguageConfig : BaseConfig
{
    public string id = "";
    public string zh_cn = "";
    public string en = "";
    public string zh_tw = "";
    public string ja = "";
    public string ko = "";
    public string ru = "";
    public string sp = "";
    public string fr = "";
    public string po = "";
    public string ge = "";
    public string It = "";
    public string Ma = "";

    public override object UniqueID => id;
}
