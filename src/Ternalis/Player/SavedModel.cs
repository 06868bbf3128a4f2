using Brevonet;
using Diorama;
using Diorama.Motion;

namespace Ternalis;

/// <summary>A data model with a single data object, saved as JSON under the model's name.</summary>
public abstract class SavedModel<T> : DailyModel where T : class, new()
{
    private const float AfterStart = 2;

    private bool _hasNews;

    protected T data { get; private set; } = null!; // only change it in the model itself, which saves it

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

    protected void SaveSoon() // after every change; repeated calls are cheap
    {
        _hasNews |= !DataManagerPool.Instance.IsRoutine;
        DataManagerPool.Instance.Note(this);
    }

    protected void SaveNow() // including pending changes of other models
    {
        SaveSoon();
        DataManagerPool.Instance.SaveNoted();
    }

    protected void Save<TValue>(ref TValue field, TValue value)
    {
        if (Equals(field, value))
            return;
        field = value;
        SaveSoon();
    }

    protected virtual T CreateData() => new();

    protected virtual void Complete() { } // updates data from an older version or from the server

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
