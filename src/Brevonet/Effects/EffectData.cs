namespace Brevonet;

public sealed class EffectData : BaseConfig
{
    public int id;
    public EffectKind type;
    public string res = ""; // the layout's name in the folder for its type
    public double duration; // seconds; 0: until the effect is closed

    public override object UniqueID => id;
}
