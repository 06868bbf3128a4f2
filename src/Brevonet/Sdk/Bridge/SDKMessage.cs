using System.Runtime.CompilerServices;
using Diorama;
using Diorama.Scenes;

namespace VyrSDK;

/// <summary>What the device's services answer later. Each answer goes to the operation of a manager that bears its name.</summary>
public static class SDKMessage
{
    private static readonly PerSession<Dictionary<string, Action<string>>> Receivers = new(() => []);

    /// <summary>Arrives on a later frame, never inside this call.</summary>
    /// <param name="data">Mostly a JSON object.</param>
    public static void Send(string operation, string data = "") => App.Post(() =>
    {
        if (!Receivers.Value.TryGetValue(operation, out var receiver))
            Log.Error($"No manager receives '{operation}'.");
        // After a shutdown nobody waits for it any more.
        else if (receiver.Target is not IAlive { IsAlive: false })
            receiver(data);
    });

    /// <summary>Takes the messages that are called like the operation.</summary>
    /// <param name="name">Comes from the call: asking the operation itself would make native code look through all methods of the program.</param>
    internal static void Receive(Action<string> operation, [CallerArgumentExpression(nameof(operation))] string name = "") => Receivers.Value[name] = operation;
}
