using Brevonet;
using Testing;

namespace Ternalis.Tests.Player;

public sealed class SavedRecordTests
{
    // If a change breaks this test, make the game read the old format as well, because players have such files. The files in "first" never change;
    // add a folder for each new format.
    [Fact]
    public void Progress_saved_by_the_first_version_can_still_be_read()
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
