/*
 * Keeps listeners for a yes-or-no result. One added twice runs twice, and RemoveListener takes off
 * one entry at a time.
 */
using Diorama;

namespace Brevonet;

public sealed class VideoBtnEvent
{
    private event Action<bool>? Listeners;

    public void AddListener(Action<bool> listener) => Listeners += listener;

    public void RemoveListener(Action<bool> listener) => Listeners -= listener;

    public void RemoveAllListeners() => Listeners = null;

    public void Invoke(bool value) => Guard.Raise(Listeners, value);
}
