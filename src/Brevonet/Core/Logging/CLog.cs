/*
 * Filters and formats messages and hands them to Diorama's log. Tagged methods end in LogTag,
 * which writes only if the log is switched on and all bits of the tag are active. Warning, Sys and
 * LogProcedure look at the switch alone, and Error at neither. Switch and tags sit in one object
 * per session, so a change applies to all later calls.
 */
using Diorama;

namespace Brevonet;

/// <summary>The framework's log. Info is only written for the active tags, errors always. Never log tokens, keys or player data.</summary>
public class CLog
{
    /// <summary>
    /// AssetBundlesDetailed is bit 24, so subtracting 1 sets bits 0 to 23, which are the other
    /// tags. A tag added above it would be off by default.
    /// </summary>
    private const LogTAG AllButDetails = LogTAG.AssetBundlesDetailed - 1;

    private static readonly PerSession<Switches> Now = new(() => new Switches());

    /// <summary>
    /// Prevents creation from outside but still lets NLogger derive.
    /// </summary>
    protected CLog() { }

    public static bool IsShowLog => Now.Value.IsShowLog;

    public static LogTAG ActiveTags => Now.Value.ActiveTags;

    public static void SetIsShowLog(bool on)
    {
        // Goes straight to Diorama's log, past the switch, so that switching off leaves a line
        // too.
        Diorama.Log.Info(on ? "开启日志" : "关闭日志");
        Now.Value.IsShowLog = on;
    }

    /// <summary>
    /// Replaces the whole set, so tags must be combined with | to be active together. With 0, only
    /// messages without a tag pass.
    /// </summary>
    public static void ActiveLogTag(LogTAG tags) => Now.Value.ActiveTags = tags;

    public static void Log(params ReadOnlySpan<object?> objects) => LogTag(LogTAG.GameTAG1, "", objects);

    public static void Log(LogTAG tag, params ReadOnlySpan<object?> objects) => LogTag(tag, "", objects);

    public static void LogByColor(LogTAG tag, string color, params ReadOnlySpan<object?> objects) => LogTag(tag, color, objects);

    public static void LogByColor(LogTAG tag, Rgba color, params ReadOnlySpan<object?> objects)
    {
        // Checked here as well as in LogTag, so that no colour text is built for a message that is
        // dropped. Red 1, green 0.5 and blue 0 give FF8000, because 127.5 rounds to 128.
        if (IsWritten(tag))
            LogTag(tag, $"{Channel(color.R):X2}{Channel(color.G):X2}{Channel(color.B):X2}", objects);
    }

    public static void LogByColor(Rgba color, params ReadOnlySpan<object?> objects) => LogByColor(LogTAG.GameTAG1, color, objects);

    public static void AssetBundleLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.AssetBundles, objects);
    public static void AudioLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.Audio, objects);
    public static void GameModelLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.GameModel, objects);
    public static void DownloadLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.Download, objects);
    public static void EffectLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.Effect, objects);
    public static void LangLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.Lang, objects);
    public static void NetLog(params ReadOnlySpan<object?> objects) => LogByColor(LogTAG.NetWork, "D95BA5", objects);
    public static void UILog(params ReadOnlySpan<object?> objects) => Log(LogTAG.UI, objects);
    public static void ReportLog(params ReadOnlySpan<object?> objects) => LogByColor(LogTAG.Report, "00FF00", objects);
    public static void IAPLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.IAP, objects);
    public static void SDKLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.SDK, objects);
    public static void AdsLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.Ads, objects);
    public static void DefaultLog(params ReadOnlySpan<object?> objects) => Log(LogTAG.GFDefault, objects);
    /// <summary>
    /// Tag 0 passes with any active tags, so this depends on the switch alone.
    /// </summary>
    public static void NoTagLog(params ReadOnlySpan<object?> objects) => Log(0, objects);

    public static void LogTag(LogTAG tag, string? color, params ReadOnlySpan<object?> objects)
    {
        if (!IsWritten(tag))
            return;

        // Built only after the check, which spares suppressed messages the cost of joining.
        var text = ObjectsToString(objects);
        Diorama.Log.Info(string.IsNullOrEmpty(color)
            ? $"[{Stamp()}]<color=#F1EB0C>[{tag}:] </color>{text}"
            : $"[{Stamp()}]<color=#{color}>[{tag}:]{text}</color>");
    }

    public static void Warning(params ReadOnlySpan<object?> objects)
    {
        if (IsShowLog)
            Diorama.Log.Warn($"[{Stamp()}]{ObjectsToString(objects)}");
    }

    public static void Error(params ReadOnlySpan<object?> objects) => Diorama.Log.Error($"[{Stamp()}]{ObjectsToString(objects)}");

    public static void Sys(params ReadOnlySpan<object?> objects)
    {
        if (IsShowLog)
            Diorama.Log.Info($"<color=#FF8000>[SYS:]{ObjectsToString(objects)}</color>");
    }

    public static void LogProcedure(params ReadOnlySpan<object?> objects)
    {
        if (IsShowLog)
            Diorama.Log.Info($"<color=#4688BC>[Fsm:]{ObjectsToString(objects)}</color>");
    }

    public static string ObjectsToString(ReadOnlySpan<object?> objects, string? prefix = null)
    {
        // A lone string is returned as it is, without a builder.
        if (objects is [string single] && prefix is null)
            return single;

        // A null prefix gives an empty builder. The values "a", null and 3 become "a, null, 3"; a
        // prefix goes in front without a separator.
        var text = new System.Text.StringBuilder(prefix);
        for (var i = 0; i < objects.Length; i++)
            text.Append(i == 0 ? "" : ", ").Append(objects[i] ?? "null");
        return text.ToString();
    }

    // Callers ask first if a text is costly to build.
    internal static bool IsWritten(LogTAG tag)
    {
        var switches = Now.Value;
        // Comparing with the tag itself demands every bit of a combined tag; testing for nonzero
        // would accept any one of them and reject tag 0.
        return switches.IsShowLog && (switches.ActiveTags & tag) == tag;
    }

    /// <summary>
    /// Off the main thread the frame number stays empty, and the stamp ends in the dash. While the
    /// app is not running, it is only a dash.
    /// </summary>
    private static string Stamp() => App.IsRunning ? $"{Clock.Wall.LocalDateTime:HH\\:mm\\:ss\\:fff}-{(App.IsMainThread ? Clock.Frame : null)}" : "-";

    private static int Channel(float value) => (int)MathF.Round(Math.Clamp(value, 0, 1) * 255);

    private sealed class Switches
    {
        public bool IsShowLog = true;
        public LogTAG ActiveTags = AllButDetails;
    }
}
