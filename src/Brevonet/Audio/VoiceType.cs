/*
 * Numbers music and sounds from 1, so default(VoiceType) names neither.
 */
namespace Brevonet;

public enum VoiceType
{
    Music = 1,
    Sound = 2,
}
