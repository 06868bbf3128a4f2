using Brevonet;
using Diorama;
using Diorama.Scenes;

namespace VyrSDK;

/// <summary>One of the managers through which the game reaches the device's services. Each is there as soon as somebody asks for it.</summary>
public abstract class SDKManager<T> : Component where T : SDKManager<T>, new()
{
    private static readonly PerSession<T?> Current = new(() => null);

    public static T Instance
    {
        get
        {
            if (Current.Value is { IsAlive: true } manager)
                return manager;
            // Known before it is added, for its first steps may lead back here.
            var added = Current.Value = new T();
            return VyrSDKManager.Instance.Node.Add(added);
        }
    }

    /// <summary>However often it is asked for, the listener hears each message once.</summary>
    private protected static void Listen(string message, MsgDispatcher.EventHandler listener)
    {
        MsgDispatcher.RemoveEventListener(message, listener);
        MsgDispatcher.AddEventListener(message, listener);
    }
}
