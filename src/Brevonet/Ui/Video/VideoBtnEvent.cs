using Diorama;

namespace Brevonet;

/// <summary>The listeners of a video button, called with true or false.</summary>
public sealed class VideoBtnEvent
{
    private event Action<bool>? Listeners;

    public void AddListener(Action<bool> listener) => Listeners += listener;

    public void RemoveListener(Action<bool> listener) => Listeners -= listener;

    public void RemoveAllListeners() => Listeners = null;

    /// <summary>Calls all listeners, even if one of them fails.</summary>
    public void Invoke(bool value) => Guard.Raise(Listeners, value);
}
