using Brevonet;
using Diorama;
using Diorama.Scenes;

namespace VyrSDK;

/// <summary>Base of the managers for the device's services. Each is created on first use.</summary>
public abstract class SDKManager<T> : Component where T : SDKManager<T>, new()
{
    private static readonly PerSession<T?> Current = new(() => null);

    public static T Instance
    {
        get
        {
            if (Current.Value is { IsAlive: true } manager)
                return manager;
            // Stored before it is added, because its initialisation may access it again.
            var added = Current.Value = new T();
            return VyrSDKManager.Instance.Node.Add(added);
        }
    }

    // A listener is added only once, even if this is called several times.
    private protected static void Listen(string message, MsgDispatcher.EventHandler listener)
    {
        MsgDispatcher.RemoveEventListener(message, listener);
        MsgDispatcher.AddEventListener(message, listener);
    }
}
