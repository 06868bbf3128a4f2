namespace Brevonet.Tests.Data;

/// <summary>A data model with a single text.</summary>
[ModelRegister("game")]
public class NotesModel : DataManagerBase
{
    public string Text { get; set; } = "";

    public override void OnInit() => Text = ReadLocalData();

    public override void OnSave() => SaveLocalData(Text);

    public override void OnRelease() => Text = "";

    protected override void UpdateDataCallBack(string text) => Text = text;
}

/// <summary>Stored in the game's own folder, not in the user's.</summary>
[ModelRegister("game", autoSyn: false)]
public sealed class DeviceModel : NotesModel;

[ModelRegister("another game")]
public sealed class ForeignModel : NotesModel;

/// <summary>Throws in its constructor.</summary>
[ModelRegister("fragile")]
public sealed class StillbornModel : NotesModel
{
    public StillbornModel() => throw new InvalidOperationException("constructor");
}

[ModelRegister("fragile")]
public sealed class SturdyModel : NotesModel;

/// <summary>Throws in every method.</summary>
public sealed class BrokenModel : NotesModel
{
    public override void OnInit() => throw new InvalidOperationException("init");

    public override void OnSave() => throw new InvalidOperationException("save");
}
