namespace Workshop.Play.Wild;

/// <summary>The game has broken a rule.</summary>
/// <param name="rule">Identifies the fault when the steps are repeated.</param>
internal sealed class Fault(string rule, string details) : Exception($"{rule}\n{details}")
{
    public string Rule => rule;
}
