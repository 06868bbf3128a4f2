/*
 * Checks that settings in UserDataPrefs and GlobalData outlive a restart of the game, even with
 * bad values or a damaged file. Each test writes through these classes, restarts the TestGame and
 * reads the values back, and some replace the file on the disk in between. The last one also
 * covers the event for a new day, which depends on what was saved.
 */
using Diorama;
using VyrSDK;

namespace Brevonet.Tests.Data;

public sealed class UserDataTests
{
    [Fact]
    public void Values_of_all_kinds_and_characters_come_back()
    {
        using var game = new TestGame();
        const string Odd = "a \"quoted\" \\ text,\r\n  with {breaks}\tand 汉字";
        UserDataPrefs.SetString("text", Odd);
        // Setting null must leave the earlier text in place, as the check below still expects it.
        UserDataPrefs.SetString("text", null);
        GlobalData.MusicGameVolume = 0.7f;
        GlobalData.LoginUserID = "12";
        GlobalData.IsSynLocalData = 1;
        UserDataPrefs.OnSave();
        game.Restart();

        Assert.Equal(Odd, UserDataPrefs.GetString("text"));
        Assert.Equal(0.7f, GlobalData.MusicGameVolume);
        // Was not set here, so this is the default.
        Assert.Equal(1, GlobalData.SoundGameVolume);
        Assert.Equal("12", GlobalData.LoginUserID);
        Assert.Equal(1, GlobalData.IsSynLocalData);
    }

    [Fact]
    public void A_setting_survives_a_kill_a_moment_later()
    {
        using var game = new TestGame();
        GlobalData.Vibration = 1;
        // One frame without a call of OnSave has to be enough to get the setting to the disk.
        App.Step();
        game.Restart();

        Assert.Equal(1, GlobalData.Vibration);
    }

    [Fact]
    public void Invalid_settings_leave_the_others_intact()
    {
        using var game = new TestGame();
        GlobalData.Day = 3;
        GlobalData.MusicGameVolume = float.NaN;
        UserDataPrefs.OnSave();
        game.Restart();
        // NaN doesn't come back, the volume reads as 1 again, while the day saved with it is kept.
        Assert.Equal((3, 1f), (GlobalData.Day, GlobalData.MusicGameVolume));

        // "\q" is no valid escape in JSON, yet the file has to be read, with the backslash kept as
        // it is.
        File.WriteAllText(game.FileOf("UserData/UserData.txt"), """{"UserDataList":[{"Key":"Day","StrVar":"D:\quests","IntVar":5}]}""");
        game.Restart();
        Assert.Equal((5, @"D:\quests"), (GlobalData.Day, UserDataPrefs.GetString(UserDataKey.Day)));
    }

    /// <summary>
    /// The damaged files are an empty one, one cut off in the middle, one with a malformed number
    /// and one with a number too large for an int.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"UserDataList\":[{\"Key\":\"Volume\",\"Int")]
    [InlineData("{\"UserDataList\":[{\"Key\":\"Day\",\"IntVar\":9x}]}")]
    [InlineData("{\"UserDataList\":[{\"Key\":\"Day\",\"IntVar\":99999999999}]}")]
    public void A_damaged_file_is_set_aside_and_its_backup_read(string damaged)
    {
        using var game = new TestGame();
        // Two saves are needed, since the second leaves the state of the first as the backup. That
        // is why 3 comes back and not 4.
        GlobalData.Day = 3;
        UserDataPrefs.OnSave();
        GlobalData.Day = 4;
        UserDataPrefs.OnSave();
        var file = game.FileOf("UserData/UserData.txt");
        File.WriteAllText(file, damaged);
        game.Restart();

        Assert.Equal(3, GlobalData.Day);
        Assert.Equal(damaged, File.ReadAllText(file + ".damaged-1"));
    }

    [Fact]
    public void A_new_day_is_announced_once_also_after_a_restart()
    {
        using var game = new TestGame();
        var days = new List<object>();
        Begin(day: 0);
        GlobalData.CheckNewDay();
        Assert.Empty(days);

        Begin(day: 1);
        GlobalData.CheckNewDay();
        GlobalData.CheckNewDay();
        UserDataPrefs.OnSave();
        game.Restart();
        Begin(day: 1);
        GlobalData.CheckNewDay();

        // These are the two arguments of a single event. A second announcement would have added
        // more values.
        Assert.Equal([1, 0], days);

        void Begin(int day)
        {
            AndroidClass.Answer("getDaysByFirstLaunch", () => day);
            // Without this, the listener of an earlier Begin would stay and add the same event to
            // the list twice.
            MsgDispatcher.ClearEvent();
            MsgDispatcher.AddEventListener(GlobalEventType.GameEnterNewDay, days.AddRange);
        }
    }
}
