using Brevonet;
using Testing;

namespace Ternalis.Tests.Player;

/// <summary>What a player has must be there after the next start, and after the next release.</summary>
public sealed class SavedRecordTests
{
    /// <summary>
    /// A folder for each form that saves have had. When a change breaks this test, read the old form as well:
    /// players have such files. Add the folder of a new form, and never change an old one.
    /// </summary>
    [Fact]
    public void The_first_save_is_read_for_ever()
    {
        using var game = new Game();
        game.Restart(between: () =>
        {
            var saves = Path.Combine(Repository.Root, "tests/Ternalis.Tests/Player/Saves/first");
            foreach (var file in Directory.GetFiles(saves, "*.txt", SearchOption.AllDirectories))
            {
                var target = game["LocalFile/" + Path.GetRelativePath(saves, file)];
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.Copy(file, target, overwrite: true);
            }
        });

        Assert.Equal((27, 1234), (Game.Player.CurLevel, Game.Player.Coins));
        Assert.Equal((7, 5), (Game.Player.GetPropCount(PropType.NOTICE), Game.Player.GetPropCount(PropType.BACK)));
        Assert.Equal(3, Activities.StarCount);
        Assert.Equal(0.3f, GlobalData.MusicGameVolume);
    }
}
