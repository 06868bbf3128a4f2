namespace Ternalis.Desktop.Servers;

/// <summary>The weekly race runs from Wednesday to Sunday. Its result stays visible on Monday and Tuesday.</summary>
internal readonly record struct StarRace(DateTime Start, double Share) // the share is from 0 to 1
{
    private const int Days = 5;
    private const int Week = 7;

    public long Number => Start.Ticks / TimeSpan.TicksPerDay / Week;

    public static StarRace At(DateTime now)
    {
        var day = ((int)now.DayOfWeek - (int)DayOfWeek.Wednesday + Week) % Week;
        var start = now.Date.AddDays(-day);
        return new StarRace(start, Math.Min(1, (now - start).TotalDays / Days));
    }
}
