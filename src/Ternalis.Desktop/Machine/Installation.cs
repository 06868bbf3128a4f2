/*
 * Holds the stored record of this installation. Constructing it counts a start, so create it once
 * per run: Begin fills a new record with ids and first-start data, then CountStart updates the
 * starts and versions. Later changes should go through Change, which saves them at once.
 */
using System.Reflection;
using Brevonet;
using Diorama;

namespace Ternalis.Desktop.Machine;

internal sealed class Installation
{
    private readonly StoredRecord<InstallationRecord> _file = new("Services/installation.json");

    public Installation()
    {
        // Saved before and after counting the start, so that even a new file has a backup.
        if (Record.DeviceId.Length == 0)
            Change(Begin);
        Change(CountStart);
    }

    public InstallationRecord Record => _file.Value;

    public bool IsVersionNew { get; private set; } // at the first start after an installation or update

    /// <summary>
    /// Drops build metadata: "1.4.0+abc" becomes "1.4.0".
    /// </summary>
    private static string ProgramVersion => typeof(Installation).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion.Split('+')[0];

    public int CountDays() // since the first start
    {
        // Compares local dates, not hours: after a first start at 23:50, day 1 begins ten minutes
        // later.
        var first = DateTimeOffset.FromUnixTimeMilliseconds(Record.FirstStart).LocalDateTime.Date;
        // A clock set back before the first start gives 0, not a negative day.
        var today = Math.Max(0, (Clock.Wall.LocalDateTime.Date - first).Days);
        if (GameDay.IsNew(today, Record.Day))
            Change(record => record.Day = today);
        return Record.Day;
    }

    public void Change(Action<InstallationRecord> change)
    {
        change(Record);
        _file.Save();
    }

    private static void Begin(InstallationRecord record)
    {
        (record.DeviceId, record.InstallId) = ($"{Guid.NewGuid():N}", $"{Guid.NewGuid():N}");
        record.FirstStart = Clock.Wall.ToUnixTimeMilliseconds();
        record.FirstVersion = ProgramVersion;
    }

    private void CountStart(InstallationRecord record)
    {
        record.Starts++;
        (record.PreviousStart, record.LastStart) = (record.LastStart, Clock.Wall.ToUnixTimeMilliseconds());
        // Must come before Version is overwritten. Any difference counts, even an older version.
        IsVersionNew = record.Version != ProgramVersion;
        if (IsVersionNew)
            (record.PreviousVersion, record.Version) = (record.Version, ProgramVersion);
    }
}
