namespace Brevonet;

/// <summary>Which of the player's two volumes a sound has.</summary>
public enum VoiceType
{
    Music = 1,
    Sound = 2,
}
