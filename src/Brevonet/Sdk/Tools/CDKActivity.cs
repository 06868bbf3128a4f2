namespace VyrSDK;

/// <summary>An activity that gives gift codes away.</summary>
public sealed class CDKActivity
{
    public int id;
    public string name = "";
}
