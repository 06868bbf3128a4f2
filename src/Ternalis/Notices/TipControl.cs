using Brevonet;

namespace Ternalis;

/// <summary>Short messages that float over everything and fade.</summary>
public sealed class TipControl : ControlBase<TipControl>
{
    /// <param name="key">An id of the language table, or a text.</param>
    public void ShowTip(string key) => Toast.Instance.Show(key);
}
