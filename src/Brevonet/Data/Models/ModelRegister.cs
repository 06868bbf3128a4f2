namespace Brevonet;

/// <summary>Marks a data model that <see cref="DataManagerPool"/> creates for the given game.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ModelRegister(string gameName, bool autoSyn = true) : Attribute
{
    public string GameName { get; } = gameName;

    public bool AutoSyn { get; } = autoSyn; // with the server; such data is stored in the logged-in user's folder
}
