namespace Brevonet;

/// <summary>The player's progress in an activity beside the levels.</summary>
public sealed class Activity
{
    public string label1 = "";
    public string label2 = "";
    public string label3 = "";
    public int progress1;
    public int progress2;
}
