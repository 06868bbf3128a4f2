/*
 * Names the running operating system, with Other for one it doesn't test for.
 */
namespace CommonGameModule.Debugger;

internal static class Platform
{
    public static string Name => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "MacOSX" : OperatingSystem.IsLinux() ? "Linux" : "Other";
}
