namespace Brevonet;

/// <summary>The content of the user-data file.</summary>
public sealed class UserData
{
    public List<UserVariable>? UserDataList;
}
