namespace Ternalis;

// Payments that wait for the server's confirmation. Each is settled once, even if the answer was lost.
public sealed partial class GuildModel
{
    public bool AwaitsPay => data.unpaidHelps.Count > 0; // a help may have reached the server without an answer

    public void NoteFounding(string name) => Save(ref data.unpaidGuild, name);

    /// <returns>True once, when the guild has to be paid for.</returns>
    public bool TakeFounding(GuildInfo guild)
    {
        // The name alone isn't enough: the answer to an earlier attempt may be lost, and another guild may have the same name.
        if (data.unpaidGuild.Length == 0 || guild.leaderName != RankControl.I.GetSelfNickName() || !guild.members.ContainsKey(Uid))
            return false;
        NoteFounding("");
        return true;
    }

    public void NoteHelp(string funId, string asker)
    {
        var key = funId + asker;
        // Already noted: an outdated answer showed the request as still open.
        if (data.unpaidHelps.Contains(key) || data.paidHelps.Contains(key))
            return;
        data.unpaidHelps.Add(key);
        SaveSoon();
    }

    public bool TakeHelp(string funId, string asker) // true once, when the help pays
    {
        if (!data.unpaidHelps.Remove(funId + asker))
            return false;
        data.paidHelps.Add(funId + asker);
        SaveSoon();
        return true;
    }

    /// <summary>Settles helps that the server has counted although its answers were lost, and returns how many pay now.</summary>
    public int TakeKnownHelps(GuildInfo guild)
    {
        if (data.unpaidHelps.Count + data.paidHelps.Count == 0)
            return 0;
        var requests = guild.members.Values.SelectMany(static member => member.helps.Select(help => (Key: help.Key + member.uid, help.Value.items))).ToDictionary();
        // Without its request, a help can no longer be confirmed.
        data.unpaidHelps.RemoveAll(key => !requests.ContainsKey(key));
        data.paidHelps.RemoveAll(key => !requests.ContainsKey(key));
        List<string> known = [.. data.unpaidHelps.Where(key => requests[key].Contains(Uid))];
        data.unpaidHelps.RemoveAll(known.Contains);
        data.paidHelps.AddRange(known);
        SaveSoon();
        return known.Count;
    }
}
