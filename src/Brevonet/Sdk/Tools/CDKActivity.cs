namespace VyrSDK;

/// <summary>An activity that gives away gift codes.</summary>
public sealed class CDKActivity
{
    public int id;
    public string name = "";
}
