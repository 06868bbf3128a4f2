using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Gives a picture the sprite that belongs to an id and the language. Layouts write <c>imagekey="…"</c>.</summary>
public sealed class MLangImage : Component, IUILang
{
    public string Key
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            if (IsAlive)
                Refresh();
        }
    } = "";

    /// <summary>The owner's own: it changes nothing.</summary>
    public string Value { get; set; } = "";

    public Picture? Target => Node as Picture;

    /// <summary>The picture becomes as large as the sprite.</summary>
    public bool autoSetSize { get; set; } = true;

    public void Refresh()
    {
        if (GameFrameEntry.GetModule<LangModule>().GetImageData(Key) is not [var sprite, var atlas, ..])
            return;
        if (CLog.IsWritten(LogTAG.GameTAG1))
            CLog.LogByColor(new Rgba(1, 0, 0), $"str0:{sprite} str1:{atlas}");
        if (atlas.Length > 0)
            Target.SetSprite(sprite, atlas, autoSetSize);
    }

    protected override void OnAdded() => Refresh();
}
