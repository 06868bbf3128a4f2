namespace Brevonet;

/// <summary>How far the player is in something that runs beside the levels.</summary>
public sealed class Activity
{
    public string label1 = "";
    public string label2 = "";
    public string label3 = "";
    public int progress1;
    public int progress2;
}
