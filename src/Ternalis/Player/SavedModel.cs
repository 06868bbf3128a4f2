using Brevonet;
using Diorama;
using Diorama.Motion;

namespace Ternalis;

/// <summary>A data model that keeps one record, stored as JSON under the model's name.</summary>
public abstract class SavedModel<T> : DailyModel where T : class, new()
{
    private const float AfterStart = 2;

    private bool _hasNews;

    /// <summary>Only the model writes it: what others changed here would not be saved.</summary>
    protected T data { get; private set; } = null!;

    protected override bool HasNews => _hasNews;

    public override void OnInit()
    {
        RecordType.Check(typeof(T));
        var stored = Parse(ReadLocalData());
        data = stored ?? CreateData();
        Complete();
        ForgetDay();
        // The player hasn't changed anything in this copy yet.
        _hasNews = false;
        if (stored is null)
            Routine.Run(SaveFresh);
    }

    /// <summary>From the file: another user has come, perhaps a new player.</summary>
    public override void UpdataData(bool fromServer)
    {
        if (fromServer)
            base.UpdataData(true);
        else
            OnInit();
    }

    public override void OnSave()
    {
        var text = Json.Instance.ToJson(data);
        SaveLocalData(text);
        _hasNews &= !IsSaved(text);
    }

    public override void OnRelease() { }

    protected override bool Fits(string arrived)
    {
        var misfits = new List<string>();
        return Json.Instance.ToRecord<T>(arrived, misfits) is not null && misfits.Count == 0;
    }

    /// <summary>Call it after every change; it doesn't matter how often.</summary>
    protected void SaveSoon()
    {
        _hasNews |= !DataManagerPool.Instance.IsRoutine;
        DataManagerPool.Instance.Note(this);
    }

    /// <summary>As <see cref="SaveSoon"/>, for what has to be on the disk at once. It takes along what other models have changed until now.</summary>
    protected void SaveNow()
    {
        SaveSoon();
        DataManagerPool.Instance.SaveNoted();
    }

    /// <summary>Sets a field of the record.</summary>
    protected void Save<TValue>(ref TValue field, TValue value)
    {
        if (Equals(field, value))
            return;
        field = value;
        SaveSoon();
    }

    /// <summary>The record of a new player.</summary>
    protected virtual T CreateData() => new();

    /// <summary>Brings a record into shape that may be of an older version, or from the server.</summary>
    protected virtual void Complete() { }

    /// <summary>Puts another copy in the record's place. One that can't be read changes nothing.</summary>
    protected void Replace(string text)
    {
        if (Parse(text) is not { } arrived)
            return;
        data = arrived;
        Complete();
        ForgetDay();
    }

    /// <summary>A new player's record, but not while the game starts.</summary>
    private async Task SaveFresh(CancellationToken stop)
    {
        await Wait.Seconds(AfterStart, TimeKind.Always, stop);
        DataManagerPool.Instance.Note(this);
    }

    /// <returns>Null without a readable record. A text of which something gets lost is kept beside the model's own file.</returns>
    protected T? Parse(string text)
    {
        if (text.Length == 0)
            return null;
        var misfits = new List<string>();
        var record = Json.Instance.ToRecord<T>(text, misfits);
        if (record is not null && misfits.Count == 0)
            return record;

        var what = record is null ? "The progress" : $"A part of the progress ({string.Join(", ", misfits)})";
        Log.Warn($"{what} in {DataKey} can't be read. It is kept as '{DataKey}_unreadable'.");
        LocalFileCrypt.SaveDataFile($"{DataKey}_unreadable", text, isAutoSyn);
        return record;
    }
}
