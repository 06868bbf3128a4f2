namespace Brevonet.Tests.Data;

/// <summary>A data model that keeps one text.</summary>
[ModelRegister("game")]
public class NotesModel : DataManagerBase
{
    public string Text { get; set; } = "";

    public override void OnInit() => Text = ReadLocalData();

    public override void OnSave() => SaveLocalData(Text);

    public override void OnRelease() => Text = "";

    protected override void UpdateDataCallBack(string text) => Text = text;
}

/// <summary>Lies in the game's own folder, whoever is logged in.</summary>
[ModelRegister("game", autoSyn: false)]
public sealed class DeviceModel : NotesModel;

[ModelRegister("another game")]
public sealed class ForeignModel : NotesModel;

/// <summary>Can't even be made.</summary>
[ModelRegister("fragile")]
public sealed class StillbornModel : NotesModel
{
    public StillbornModel() => throw new InvalidOperationException("constructor");
}

[ModelRegister("fragile")]
public sealed class SturdyModel : NotesModel;

/// <summary>Throws wherever it can.</summary>
public sealed class BrokenModel : NotesModel
{
    public override void OnInit() => throw new InvalidOperationException("init");

    public override void OnSave() => throw new InvalidOperationException("save");
}
