namespace VyrSDK.Permission;

public enum PermissionType
{
    Push,

    /// <summary>Ad tracking.</summary>
    IDFA,
}

/// <summary>If several requests are due, the highest priority is shown.</summary>
public static class PermissionPriority
{
    public const int PushPriority = 10;
    public const int IDFAPriority = 20;
}
