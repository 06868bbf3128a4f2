using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Shows the sprite for an id in the current language. Written in layouts as <c>imagekey="…"</c>.</summary>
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

    public string Value { get; set; } = ""; // free for the owner

    public Picture? Target => Node as Picture;

    public bool autoSetSize { get; set; } = true; // makes the picture as large as the sprite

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
