using Diorama;

namespace Brevonet;

/// <summary>What a video button tells its window: yes or no.</summary>
public sealed class VideoBtnEvent
{
    private event Action<bool>? Listeners;

    public void AddListener(Action<bool> listener) => Listeners += listener;

    public void RemoveListener(Action<bool> listener) => Listeners -= listener;

    public void RemoveAllListeners() => Listeners = null;

    /// <summary>One that fails keeps it from none of the others.</summary>
    public void Invoke(bool value) => Guard.Raise(Listeners, value);
}
