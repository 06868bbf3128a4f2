using Ternalis.Desktop.Ads;
using Ternalis.Desktop.Analytics;
using Ternalis.Desktop.Machine;

namespace Ternalis.Desktop;

/// <summary>Answers on a desktop what phones answer with services of their own. Nothing ever leaves the machine.</summary>
public static class DesktopServices
{
    /// <summary>Call it in the first frame, before the game.</summary>
    public static void Start()
    {
        var settings = Settings.Read();
        var installation = new Installation();
        MachineAnswers.Add(installation, settings);
        ToolAnswers.Add(settings);
        AnalyticsAnswers.Add(new EventFile());
        AdsAnswers.Add(installation, settings);
    }
}
