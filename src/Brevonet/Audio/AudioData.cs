namespace Brevonet;

public sealed class AudioData : BaseConfig
{
    public int id;
    public VoiceType VoiceType = VoiceType.Sound;
    public AudioMode Atype = AudioMode.A2D;
    public AudioActionType Ptype = AudioActionType.Once;
    public int StartTime; // whole seconds
    public int EndTime; // whole seconds; 0: the end of the clip
    public float Vol = 1; // 1 or 0: as loud as the clip itself. The table has percent.

    public string ResPath = "";

    public override object UniqueID => id;
}
