namespace Brevonet;

/// <summary>An effect of the game, from the table "EffectConfig".</summary>
public sealed class EffectData : BaseConfig
{
    public int id;
    public EffectKind type;

    /// <summary>The layout's name in the folder for its type.</summary>
    public string res = "";

    /// <summary>Seconds; 0: until the effect is closed.</summary>
    public double duration;

    public override object UniqueID => id;
}
