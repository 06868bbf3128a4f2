/*
 * One picture entry with an array of strings per language, empty by default, and a string id as
 * key.
 */
using Brevonet;

namespace Ternalis;

public sealed class MLanguageImageConfig : BaseConfig // a picture that contains text
{
    public string id = "";
    public string[] zh_cn = [];
    public string[] zh_tw = [];
    public string[] en = [];
    public string[] ja = [];
    public string[] ko = [];

    public override object UniqueID => id;
}
