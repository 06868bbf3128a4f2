/*
 * Checks what must outlast a restart of the game: the device id, the number of starts and the
 * count of days since the first start. Each test opens its own DesktopGame, reads values through
 * the shared managers, and uses Restart to continue with the same files in a new run. Clock moves
 * the date without waiting.
 */
using Diorama;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

public sealed class InstallationTests
{
    private static AppInfoManager Info => AppInfoManager.Instance;
    private static SDKToolManager Tools => SDKToolManager.Instance;

    [Theory]
    [InlineData("")]
    [InlineData("{\"DeviceId\":\"half")]
    public void The_device_keeps_its_id_even_when_its_file_is_damaged_on_the_first_day(string damaged)
    {
        using var game = new DesktopGame();
        var id = Info.GetDeviceId();
        Assert.Equal(32, id.Length);

        // The cases are an empty file and JSON cut off in the middle. The id must equal the one
        // read before, while the start count is expected to be 1.
        game.Restart(between: () => File.WriteAllText(game["Services/installation.json"], damaged));
        Assert.Equal((id, 1), (Info.GetDeviceId(), Info.GetStartNum()));
    }

    /// <param name="days">Successive clock settings, in days since the first start.</param>
    [Theory]
    [InlineData(1, new[] { 1 })]
    [InlineData(9, new[] { 2, 9 })]
    // Travelling west doesn't repeat a day, but a clock that was years ahead may be corrected.
    [InlineData(5, new[] { 5, 4 })]
    [InlineData(2, new[] { 900, 2 })]
    public void Days_are_counted_from_the_first_start(int expected, int[] days)
    {
        using var game = new DesktopGame();
        var first = Clock.Wall;
        foreach (var day in days)
        {
            // Offsets count from the first start, not from the previous setting. The result below
            // is dropped, as the call only lets the counter see this date: 5 then 4 stays 5, but
            // 900 then 2 gives 2.
            Clock.SetWall(first.AddDays(day));
            Tools.GetDaysByFirstLaunch();
        }
        game.Restart();
        Assert.Equal(expected, Tools.GetDaysByFirstLaunch());
    }

    [Fact]
    public void The_game_runs_with_all_services_on()
    {
        using var game = new DesktopGame("""{"Parameters":{"EnShare":"Play with me!","gm_tool_param":"1"}}""");
        Assert.Equal(("desktop", "1.0.0", "Play with me!", ""), (Info.GetAppChannel(), Info.GetVersionName(), Info.GetOnlineConfigParams("EnShare"), Info.GetOnlineConfigParams("NetDType")));
        Assert.Equal((0, 1, 0, false), (Info.GetDesignModeStatic(), Tools.GetNetworkingStateStatic(), Tools.GetDaysByFirstLaunch(), Tools.IsDebugVer));
        Assert.True(Info.IsInstallVersion() && AdsManager.Instance.IsCanShowVideo() && AdsManager.Instance.isVideoReady());
        Assert.True(AppUserManager.Instance.ShowLogin_Override());
        var mayTest = Tools.IsCanShowGM();
        // The answer needs time to arrive, and reading Result earlier would block the thread that
        // steps the program.
        App.Advance(1);
        Assert.True(mayTest.Result);
    }
}
