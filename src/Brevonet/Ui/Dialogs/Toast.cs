namespace Brevonet;

/// <summary>Short messages that float over everything and fade.</summary>
public sealed class Toast : BaseInstance<Toast>
{
    /// <param name="key">An id of the language table, or a text.</param>
    public void Show(string key) => GameFrameEntry.GetModule<UIModule>().Show<TipTextUI>().PushTip(key);
}
