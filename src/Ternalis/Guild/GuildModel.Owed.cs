namespace Ternalis;

/// <summary>What the player has begun and the server has not confirmed yet: it is settled once, also when the answer got lost.</summary>
public sealed partial class GuildModel
{
    /// <summary>From now on the guild costs its coins as soon as the server shows it, whatever becomes of the answer.</summary>
    public void NoteFounding(string name) => Save(ref data.unpaidGuild, name);

    /// <returns>Whether it has to be paid for now. That is so once.</returns>
    public bool TakeFounding(GuildInfo guild)
    {
        if (data.unpaidGuild.Length == 0 || data.unpaidGuild != guild.name || !guild.members.ContainsKey(Uid))
            return false;
        NoteFounding("");
        return true;
    }

    /// <summary>From now on the help pays as soon as the server knows of it.</summary>
    public void NoteHelp(string funId, string asker)
    {
        if (!data.unpaidHelps.Contains(funId + asker))
            data.unpaidHelps.Add(funId + asker);
        SaveSoon();
    }

    /// <returns>Whether the help pays now. That is so once.</returns>
    public bool TakeHelp(string funId, string asker)
    {
        if (!data.unpaidHelps.Remove(funId + asker))
            return false;
        SaveSoon();
        return true;
    }

    /// <summary>Helps that the server knows of, though its answers got lost.</summary>
    /// <returns>How many pay now.</returns>
    public int TakeKnownHelps()
    {
        if (data.unpaidHelps.Count == 0)
            return 0;
        // Without its request, a help can't be confirmed any more.
        data.unpaidHelps.RemoveAll(key => !_requests.Exists(request => request.funId + request.uid == key));
        var known = _requests.Count(request => request.items.Contains(Uid) && data.unpaidHelps.Remove(request.funId + request.uid));
        SaveSoon();
        return known;
    }
}
