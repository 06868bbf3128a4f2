namespace Workshop.Play.Wild;

/// <summary>The game has broken a rule.</summary>
internal sealed class Fault(string rule, string details) : Exception($"{rule}\n{details}")
{
    public string Rule => rule;
}
