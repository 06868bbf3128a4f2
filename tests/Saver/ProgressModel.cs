using Brevonet;

namespace Saver;

/// <summary>A number with a lot of extra data, so that saving takes a while.</summary>
internal sealed class ProgressModel : DataManagerBase
{
    private static readonly string Ballast = new('x', 200_000);

    public int Level { get; set; }

    public override void OnInit()
    {
        var text = ReadLocalData();
        if (text.Length > 0)
            Level = int.Parse(text.Split(' ')[0]);
    }

    public override void OnSave() => SaveLocalData($"{Level} {Ballast}");

    public override void OnRelease() { }
}
