/*
 * Accepts analytics events and drops them until a platform overrides the methods; the overloads
 * don't call one another, so each needs its own override.
 */
namespace VyrSDK;

public abstract partial class ISDK
{
    public virtual void OnEventHomeApp() { }
    public virtual void OnEvent(string event_id, string label) { }
    public virtual void OnEvent(string event_id, string label, int n) { }
    public virtual void OnEventDuration(string event_id, int ms) { }
    public virtual void OnEventDuration(string event_id, string label, int ms) { }
    /// <summary>
    /// No record of sent events is kept here, so an override has to remember them itself.
    /// </summary>
    public virtual void OnEventOnlyOnce(string event_id, string label) { }
    public virtual void OnEventOnlyOnce(string event_id, string label, int n) { }
    public virtual void TrackVideoStatic(int type) { }
    public virtual void OnNewEvent(string eventId) { }
    public virtual void OnNewEvent(string eventId, string jsonProperties) { }
    public virtual void OnNewEventOnlyOnce(string eventId) { }
    public virtual void OnNewEventOnlyOnce(string eventId, string jsonProperties) { }
}
