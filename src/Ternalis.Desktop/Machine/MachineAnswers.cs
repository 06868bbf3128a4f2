/*
 * Answers the game's questions about the device, the program, the language and the online
 * parameters. Ids, versions and start times come from the installation record, and the parameters
 * come from the local settings. The lambdas look values up when the game asks, not when Add runs,
 * so a resized window shows in the next answer.
 */
using Brevonet;
using Diorama;
using Diorama.Storage;
using VyrSDK;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop.Machine;

internal static class MachineAnswers
{
    private const string Package = "ternalis.desktop";
    private const string Channel = "desktop";
    private const long Megabyte = 1024 * 1024;

    // The index is the bridge's number for a language. A dash is a number that we don't know.
    private static readonly string[] Languages = "en zh-Hans zh-Hant fr it de es - nl ru ko ja - pt ar nb pl tr - ro - - id vi - ms th sv fi".Split(' ');

    public static void Add(Installation installation, Settings settings)
    {
        // The lambdas below hold on to this one object, so changes must alter it in place, as
        // Installation.Change does.
        var record = installation.Record;
        Answer("getDeviceId", () => record.DeviceId);
        Answer("getUUID", () => record.InstallId);
        Answer("getPhoneInfo", () => Device.OsText);
        Answer("getScreenWidth", () => (int)View.WindowSize.X);
        Answer("getScreenHeight", () => (int)View.WindowSize.Y);
        Answer("getSDAvailableSizeStatic", FreeMegabytes);
        Answer("isWifi", () => true);

        Answer("getPackageName", () => Package);
        Answer("getVersionName", () => record.Version);
        Answer("getInstallVersion", () => record.FirstVersion);
        Answer("getPreviousVersion", () => record.PreviousVersion);
        // True even after an update.
        Answer("isInstallVersion", () => true);
        Answer("isFirstStartVer", () => installation.IsVersionNew);
        Answer("getStartNum", () => record.Starts);
        // Uses the last write time of the running program's file, in milliseconds since 1970.
        Answer("getAppBuildTime", () => new DateTimeOffset(File.GetLastWriteTimeUtc(Environment.ProcessPath!)).ToUnixTimeMilliseconds());
        Answer("getFirstInstallTime", () => record.FirstStart);
        Answer("getAppLastLaunchTimeStatic", () => record.PreviousStart);
        // This question can also write: CountDays saves the record when a new day has begun.
        Answer("getDaysByFirstLaunch", installation.CountDays);
        Answer("getAppChannel", () => Channel);
        Answer("getAppChannelId", () => record.Channel);
        Answer("setAppChannelId", (int id) => installation.Change(it => it.Channel = id));

        // Gives 1 only for simplified Chinese in the region CN; the same language in another
        // region gives 0.
        Answer("getSystemLanguage", () => Device.Language == "zh-Hans" && Device.Region == "CN" ? 1 : 0);
        // The code is the position in Languages: "fr" gives 3, "no" and "nn" give 15 like "nb",
        // and a language that isn't listed gives -1.
        Answer("getLocaleLanguageCode", () => CodeOf(Device.Language));
        Answer("getOsCountryCode", () => Device.Region);
        // The answer travels as a message, not as a return value, and holds the same region as
        // getOsCountryCode.
        Answer("getOnlineOsCountryCode", () => SDKMessage.Send("OnlineIsoCountryCodeCallback", $$"""{"result":"{{Device.Region}}"}"""));

        Answer("getOnlineConfigParams", (string param) => settings.Parameters.GetValueOrDefault(param, ""));
        // Reads the same parameters as the call above, whatever the version; an unknown name gives
        // an empty string.
        Answer("getOnlineConfigParamsByAppVer", (string param) => settings.Parameters.GetValueOrDefault(param, ""));
        Answer("getAllOnlineConfigParamsStatic", () => Json.Instance.ToJson(settings.Parameters));
    }

    /// <summary>The number for <see cref="Brevonet.StartLanguage.Read"/>.</summary>
    public static int CodeOf(string language) => Array.IndexOf(Languages, language is "nn" or "no" ? "nb" : language);

    /// <summary>
    /// Gives 0 if the space can't be determined, so the game sees a full disk instead of an
    /// exception.
    /// </summary>
    private static int FreeMegabytes()
    {
        try
        {
            // The minimum is taken as a long, so the cast can't overflow on a very large drive.
            return (int)Math.Min(new DriveInfo(Folders.User).AvailableFreeSpace / Megabyte, int.MaxValue);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            // Network folders belong to no drive.
            return 0;
        }
    }
}
