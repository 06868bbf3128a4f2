namespace Brevonet;

/// <summary>A sound of the game, from the table "AudioConfig".</summary>
public sealed class AudioData : BaseConfig
{
    public int id;
    public VoiceType VoiceType = VoiceType.Sound;
    public AudioMode Atype = AudioMode.A2D;
    public AudioActionType Ptype = AudioActionType.Once;

    /// <summary>In whole seconds.</summary>
    public int StartTime;

    /// <summary>In whole seconds; 0: the end of the clip.</summary>
    public int EndTime;

    /// <summary>1 is the clip's original volume, and 0 counts as 1. The table's value is in percent.</summary>
    public float Vol = 1;

    public string ResPath = "";

    public override object UniqueID => id;
}
