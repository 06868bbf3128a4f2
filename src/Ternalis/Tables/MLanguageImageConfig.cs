using Brevonet;

namespace Ternalis;

/// <summary>A picture with writing on it.</summary>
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
