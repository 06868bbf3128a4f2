namespace Brevonet;

/// <summary>Marks a data model that <see cref="DataManagerPool"/> creates for the game of that name.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ModelRegister(string gameName, bool autoSyn = true) : Attribute
{
    public string GameName { get; } = gameName;

    /// <summary>The data take part in the server's copy and lie in the folder of the logged-in user.</summary>
    public bool AutoSyn { get; } = autoSyn;
}
