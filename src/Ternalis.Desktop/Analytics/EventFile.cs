/*
 * Collects analytics events in memory and appends them to a file every few seconds and once more
 * when the app quits. Add queues a line, and IsFirst queues the key of a once-only event; Write
 * empties both queues and then sets a full event file aside. The reported keys are read at the
 * start, so they stay known from one run to the next. Turning IsKept off stops the recording and
 * deletes the files.
 */
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Storage;
using Ternalis.Desktop.Machine;

namespace Ternalis.Desktop.Analytics;

/// <summary>Writes analytics events to "Services/events.txt", one JSON object per line.</summary>
internal sealed class EventFile
{
    private const long Largest = 2_000_000;
    private const int FullFiles = 3; // kept beside the current one
    private const float SecondsBetweenWrites = 5;

    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly string _folder = Path.Combine(Folders.User, "Services");
    private readonly HashSet<string> _reported;
    private readonly List<string> _newEvents = [];
    private readonly List<string> _newReported = [];
    private bool _isLastChance;

    private readonly Installation _installation;

    public EventFile(Installation installation)
    {
        _installation = installation;
        _reported = [.. FileManager.Instance.ReadAllLines(Reported) ?? []];
        App.Quitting += WriteLast;
        Routine.Run(WriteNowAndThen);
    }

    public bool IsKept
    {
        get => !_installation.Record.IsDiaryOff;
        set
        {
            _installation.Change(record => record.IsDiaryOff = !value);
            if (!value)
                Forget();
        }
    }

    private string Events => Path.Combine(_folder, "events.txt");
    private string Reported => Path.Combine(_folder, "reported.txt"); // events that are reported only once

    public void Add(string call, string name, params ReadOnlySpan<(string Name, JsonNode? Value)> details)
    {
        if (!IsKept)
            return;
        var line = new JsonObject { ["time"] = Clock.Wall.ToString("O", CultureInfo.InvariantCulture), ["call"] = call, ["name"] = name };
        foreach (var (detail, value) in details)
            if (value is not null)
                line.Add(detail, value);
        _newEvents.Add(line.ToJsonString(Readable));
        // The timed writes can't be relied on while quitting, so a late event is written at once.
        if (_isLastChance)
            Write();
    }

    public bool IsFirst(string what)
    {
        // IsKept is checked first, so an event that occurs while the diary is off isn't marked and
        // can still be reported later.
        if (!IsKept || !_reported.Add(what))
            return false;
        _newReported.Add(what);
        return true;
    }

    private static void Append(string file, List<string> lines)
    {
        if (lines.Count > 0)
            FileManager.Instance.SaveLine(file, string.Join('\n', lines));
        // Comes after saving, so the lines stay queued if that throws.
        lines.Clear();
    }

    private async Task WriteNowAndThen(CancellationToken stop)
    {
        while (true)
        {
            await Wait.Seconds(SecondsBetweenWrites, TimeKind.Always, stop);
            Write();
        }
    }

    // Other listeners may still report events while the game quits.
    private void WriteLast()
    {
        _isLastChance = true;
        Write();
    }

    private void Write()
    {
        // The keys go first: if the program ends between the two, a once-only event may be missing
        // but isn't reported twice.
        Append(Reported, _newReported);
        Append(Events, _newEvents);
        Guard.Run(SetFullFileAside, "events");
    }

    private void SetFullFileAside()
    {
        // The size is checked after writing, so a file can exceed 2,000,000 bytes by the last
        // batch.
        if (new FileInfo(Events) is not { Exists: true, Length: > Largest })
            return;
        // Goes from the oldest to the newest, so that no file is overwritten before it has moved:
        // events-2 becomes events-3, events-1 becomes events-2, and events.txt becomes events-1.
        // Only the old events-3 is lost.
        for (var number = FullFiles; number > 0; number--)
        {
            var newer = number == 1 ? Events : Full(number - 1);
            if (File.Exists(newer))
                File.Move(newer, Full(number), overwrite: true);
        }
    }

    private void Forget()
    {
        _newEvents.Clear();
        _newReported.Clear();
        // Once-only events count as new again if the diary is turned back on.
        _reported.Clear();
        foreach (var file in (ReadOnlySpan<string>)[Events, Reported, .. Enumerable.Range(1, FullFiles).Select(Full)])
            Guard.Run(() => File.Delete(file), "events");
    }

    private string Full(int number) => Path.Combine(_folder, $"events-{number}.txt");
}
