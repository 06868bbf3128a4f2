namespace CommonGameModule.Debugger;

/// <summary>The kind of desktop.</summary>
internal static class Platform
{
    public static string Name => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "MacOSX" : OperatingSystem.IsLinux() ? "Linux" : "Other";
}
