using Brevonet;

namespace Ternalis;

/// <summary>A day of the week of signing in.</summary>
public sealed class SignConfigConfig : BaseConfig
{
    public int id;
    public string AwardID = "";

    /// <summary>Lives are hours.</summary>
    public string Count = "";

    public override object UniqueID => id;
}
