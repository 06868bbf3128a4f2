using Brevonet;

namespace Ternalis;

/// <summary>A picture that contains text.</summary>
public sealed class MLanguageImageConfig : BaseConfig
{
    public string id = "";
    public string[] zh_cn = [];
    public string[] zh_tw = [];
    public string[] en = [];
    public string[] ja = [];
    public string[] ko = [];

    public override object UniqueID => id;
}
