namespace VyrSDK.Permission;

/// <summary>What the player may be asked to allow.</summary>
public enum PermissionType
{
    /// <summary>Notifications.</summary>
    Push,

    /// <summary>Being recognised by advertisers.</summary>
    IDFA,
}

/// <summary>Where several are due, the highest is asked for.</summary>
public static class PermissionPriority
{
    public const int PushPriority = 10;
    public const int IDFAPriority = 20;
}
