using Brevonet;
using Diorama;
using Diorama.Motion;

namespace Ternalis;

/// <summary>A data model with a single data object, saved as JSON under the model's name.</summary>
public abstract class SavedModel<T> : DailyModel where T : class, new()
{
    private const float AfterStart = 2;

    private bool _hasNews;

    /// <summary>Only change it in the model itself; other changes wouldn't be saved.</summary>
    protected T data { get; private set; } = null!;

    protected override bool HasNews => _hasNews;

    public override void OnInit()
    {
        RecordType.Check(typeof(T));
        var stored = Parse(ReadLocalData());
        Use(stored ?? CreateData());
        // Freshly loaded data has no changes of the player's own yet.
        _hasNews = false;
        if (stored is null)
            Routine.Run(SaveFresh);
    }

    // Loads the file again, because another user, possibly a new one, has logged in.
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

    /// <summary>Resets the data to that of a new player.</summary>
    public void CreateNewData()
    {
        Use(CreateData());
        SaveNow();
    }

    protected override bool Fits(string arrived)
    {
        var misfits = new List<string>();
        return Json.Instance.ToRecord<T>(arrived, misfits) is not null && misfits.Count == 0;
    }

    /// <summary>Call after every change. Repeated calls are cheap.</summary>
    protected void SaveSoon()
    {
        _hasNews |= !DataManagerPool.Instance.IsRoutine;
        DataManagerPool.Instance.Note(this);
    }

    /// <summary>Like <see cref="SaveSoon"/>, but writes to the disk immediately, including pending changes of other models.</summary>
    protected void SaveNow()
    {
        SaveSoon();
        DataManagerPool.Instance.SaveNoted();
    }

    /// <summary>Sets a field and saves if it has changed.</summary>
    protected void Save<TValue>(ref TValue field, TValue value)
    {
        if (Equals(field, value))
            return;
        field = value;
        SaveSoon();
    }

    /// <summary>Creates the data of a new player.</summary>
    protected virtual T CreateData() => new();

    /// <summary>Updates data from an older version or from the server after loading.</summary>
    protected virtual void Complete() { }

    /// <summary>Replaces the data. Unreadable text is ignored.</summary>
    protected void Replace(string text)
    {
        if (Parse(text) is { } arrived)
            Use(arrived);
    }

    private void Use(T record)
    {
        data = record;
        Complete();
        ForgetDay();
    }

    // Saves a new player's data shortly after the start, so that it doesn't delay the start.
    private async Task SaveFresh(CancellationToken stop)
    {
        await Wait.Seconds(AfterStart, TimeKind.Always, stop);
        DataManagerPool.Instance.Note(this);
    }

    /// <returns>Null if the text isn't readable. If some of it can't be kept, a copy of the text is saved beside the model's file.</returns>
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
