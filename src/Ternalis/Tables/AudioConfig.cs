/*
 * One row of the audio table, whose integer id also serves as its unique key.
 */
using Brevonet;

namespace Ternalis;

public sealed class AudioConfig : BaseConfig
{
    public int id;
    public int VoiceType;
    public int Atype;
    public int Ptype;
    public int StartTime;
    public int EndTime;
    public int Vol; // percent
    public string ResPath = "";

    public override object UniqueID => id;
}
