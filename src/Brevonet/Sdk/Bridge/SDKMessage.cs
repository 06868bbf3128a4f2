using System.Runtime.CompilerServices;
using Diorama;
using Diorama.Scenes;

namespace VyrSDK;

/// <summary>Delivers later answers of the device's services. Each goes to the manager's method with the same name.</summary>
public static class SDKMessage
{
    private static readonly PerSession<Dictionary<string, Action<string>>> Receivers = new(() => []);

    public static void Send(string operation, string data = "") => App.Post(() =>
    {
        if (!Receivers.Value.TryGetValue(operation, out var receiver))
            Log.Error($"No manager receives '{operation}'.");
        // After a shutdown the message is ignored.
        else if (receiver.Target is not IAlive { IsAlive: false })
            receiver(data);
    });

    // The compiler fills in the name. Reading it from the delegate is slow in native code, which searches all methods of the program.
    internal static void Receive(Action<string> operation, [CallerArgumentExpression(nameof(operation))] string name = "") => Receivers.Value[name] = operation;
}
