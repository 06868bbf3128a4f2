namespace Ternalis;

/// <summary>What the player has begun and the server has not confirmed yet: it is settled once, also when the answer got lost.</summary>
public sealed partial class GuildModel
{
    /// <summary>Helps of the player may have reached the server without an answer.</summary>
    public bool AwaitsPay => data.unpaidHelps.Count > 0;

    /// <summary>From now on the guild costs its coins as soon as the server shows it, whatever becomes of the answer.</summary>
    public void NoteFounding(string name) => Save(ref data.unpaidGuild, name);

    /// <returns>Whether it has to be paid for now. That is so once.</returns>
    public bool TakeFounding(GuildInfo guild)
    {
        // The name proves nothing: the answer about an earlier try may have got lost, and another guild may be called like this.
        if (data.unpaidGuild.Length == 0 || guild.leaderName != RankControl.I.GetSelfNickName() || !guild.members.ContainsKey(Uid))
            return false;
        NoteFounding("");
        return true;
    }

    /// <summary>From now on the help pays as soon as the server knows of it.</summary>
    public void NoteHelp(string funId, string asker)
    {
        var key = funId + asker;
        // The help was noted before: an outdated answer has shown the request as still open.
        if (data.unpaidHelps.Contains(key) || data.paidHelps.Contains(key))
            return;
        data.unpaidHelps.Add(key);
        SaveSoon();
    }

    /// <returns>Whether the help pays now. That is so once.</returns>
    public bool TakeHelp(string funId, string asker)
    {
        if (!data.unpaidHelps.Remove(funId + asker))
            return false;
        data.paidHelps.Add(funId + asker);
        SaveSoon();
        return true;
    }

    /// <summary>Helps that the server knows of, though its answers got lost.</summary>
    /// <param name="guild">The player's, as the server has just told it.</param>
    /// <returns>How many pay now.</returns>
    public int TakeKnownHelps(GuildInfo guild)
    {
        if (data.unpaidHelps.Count + data.paidHelps.Count == 0)
            return 0;
        var requests = guild.members.Values.SelectMany(static member => member.helps.Select(help => (Key: help.Key + member.uid, help.Value.items))).ToDictionary();
        // Without its request, a help can't be confirmed any more.
        data.unpaidHelps.RemoveAll(key => !requests.ContainsKey(key));
        data.paidHelps.RemoveAll(key => !requests.ContainsKey(key));
        List<string> known = [.. data.unpaidHelps.Where(key => requests[key].Contains(Uid))];
        data.unpaidHelps.RemoveAll(known.Contains);
        data.paidHelps.AddRange(known);
        SaveSoon();
        return known.Count;
    }
}
