namespace Brevonet;

/// <summary>A sound of the game, from the table "AudioConfig".</summary>
public sealed class AudioData : BaseConfig
{
    public int id;
    public VoiceType VoiceType = VoiceType.Sound;
    public AudioMode Atype = AudioMode.A2D;
    public AudioActionType Ptype = AudioActionType.Once;

    /// <summary>Whole seconds.</summary>
    public int StartTime;

    /// <summary>Whole seconds; 0: the end of the clip.</summary>
    public int EndTime;

    /// <summary>1 is the clip's own volume; 0 counts as 1. The table gives it in percent.</summary>
    public float Vol = 1;

    public string ResPath = "";

    public override object UniqueID => id;
}
