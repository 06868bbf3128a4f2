namespace Brevonet;

/// <summary>The volume setting that applies to a sound.</summary>
public enum VoiceType
{
    Music = 1,
    Sound = 2,
}
