using System.Runtime.CompilerServices;
using Diorama;
using Diorama.Scenes;

namespace VyrSDK;

/// <summary>Delivers later answers of the device's services. Each goes to the manager's method with the same name.</summary>
public static class SDKMessage
{
    private static readonly PerSession<Dictionary<string, Action<string>>> Receivers = new(() => []);

    /// <summary>Delivers the message on a later frame, never during this call.</summary>
    /// <param name="data">Usually a JSON object.</param>
    public static void Send(string operation, string data = "") => App.Post(() =>
    {
        if (!Receivers.Value.TryGetValue(operation, out var receiver))
            Log.Error($"No manager receives '{operation}'.");
        // After a shutdown the message is ignored.
        else if (receiver.Target is not IAlive { IsAlive: false })
            receiver(data);
    });

    /// <summary>Registers a method for the messages with its name.</summary>
    /// <param name="name">Filled in by the compiler. Reading the name from the delegate would be slow in native code, which searches all methods of the program.</param>
    internal static void Receive(Action<string> operation, [CallerArgumentExpression(nameof(operation))] string name = "") => Receivers.Value[name] = operation;
}
