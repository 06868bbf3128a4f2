/*
 * Models that keep a single text and serve as samples for tests of saving and loading. NotesModel
 * does the reading and writing, and the others inherit it but vary the registered name, the
 * autoSyn flag or the step that throws.
 */
namespace Brevonet.Tests.Data;

[ModelRegister("game")]
public class NotesModel : DataManagerBase
{
    public string Text { get; set; } = "";

    public override void OnInit() => Text = ReadLocalData();

    public override void OnSave() => SaveLocalData(Text);

    public override void OnRelease() => Text = "";

    protected override void UpdateDataCallBack(string text) => Text = text;
}

// Stored in the game's own folder, not in the user's.
[ModelRegister("game", autoSyn: false)]
public sealed class DeviceModel : NotesModel;

[ModelRegister("another game")]
public sealed class ForeignModel : NotesModel;

/// <summary>
/// Shares its registered name with SturdyModel, so whoever creates the models of "fragile" meets
/// one whose constructor throws and one that works.
/// </summary>
[ModelRegister("fragile")]
public sealed class StillbornModel : NotesModel
{
    public StillbornModel() => throw new InvalidOperationException("constructor");
}

[ModelRegister("fragile")]
public sealed class SturdyModel : NotesModel;

/// <summary>
/// Can be created and released, but throws when it is loaded and when it is saved.
/// </summary>
public sealed class BrokenModel : NotesModel
{
    public override void OnInit() => throw new InvalidOperationException("init");

    public override void OnSave() => throw new InvalidOperationException("save");
}
