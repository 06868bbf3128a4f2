namespace VyrSDK.Permission;

public enum PermissionType
{
    Push,
    IDFA, // ad tracking
}

public static class PermissionPriority
{
    // Of several requests, the one with the highest priority is shown.
    public const int PushPriority = 10;
    public const int IDFAPriority = 20;
}
