namespace Ternalis.Desktop.Servers;

/// <summary>The stored data of the guild server: players and their actions. Robots are calculated, see <see cref="Robots"/>.</summary>
internal sealed class GuildRecord
{
    public List<GuildPlayer> Players = [];
    public List<FoundedGuild> Founded = [];
    public List<GivenHelp> Helps = [];

    // For times saved while the clock was ahead. Nobody would join a guild founded then, for example.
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
    public List<long> Requests = []; // Unix seconds, latest last
}

internal sealed class FoundedGuild
{
    public string Id = "";
    public string Name = "";
    public string Leader = "";
    public int RequiredLevel;
    public bool IsOpen;
    public long Since; // Unix seconds
}

internal sealed class GivenHelp // by a player for a robot
{
    public string Helper = "";
    public string Asker = "";
    public long Request; // when the robot asked, in Unix seconds
    public long Time;
}
