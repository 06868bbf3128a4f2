namespace Ternalis.Desktop.Servers;

/// <summary>The stored data of the guild server: players and their actions. Robots are calculated, see <see cref="Robots"/>.</summary>
internal sealed class GuildRecord
{
    public List<GuildPlayer> Players = [];
    public List<FoundedGuild> Founded = [];
    public List<GivenHelp> Helps = [];

    /// <summary>Corrects what was saved while the clock was ahead. Until then, for example, nobody would join a guild founded at that time.</summary>
    /// <param name="now">Unix seconds.</param>
    /// <returns>True if something has changed.</returns>
    public bool CorrectTimes(long now)
    {
        var isChanged = Helps.RemoveAll(help => Moments.IsAhead(help.Time, now)) > 0;
        foreach (var player in Players)
            isChanged |= player.Requests.RemoveAll(time => Moments.IsAhead(time, now)) > 0;
        foreach (var guild in Founded.Where(guild => Moments.IsAhead(guild.Since, now)))
        {
            guild.Since = now;
            isChanged = true;
        }
        return isChanged;
    }
}

internal sealed class GuildPlayer
{
    public string Uid = "";
    public string GuildId = "";
    public string Name = "";
    public int Level;

    /// <summary>When the player asked for lives, in Unix seconds, latest last.</summary>
    public List<long> Requests = [];
}

internal sealed class FoundedGuild
{
    public string Id = "";
    public string Name = "";
    public string Leader = "";
    public int RequiredLevel;
    public bool IsOpen;

    /// <summary>Unix seconds.</summary>
    public long Since;
}

/// <summary>A player's help for a robot.</summary>
internal sealed class GivenHelp
{
    public string Helper = "";
    public string Asker = "";

    /// <summary>When the robot asked, in Unix seconds.</summary>
    public long Request;

    public long Time;
}
