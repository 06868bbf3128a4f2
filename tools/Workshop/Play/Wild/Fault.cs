namespace Workshop.Play.Wild;

/// <summary>The game has broken a rule.</summary>
/// <param name="rule">Names it: the same fault is found again by it.</param>
internal sealed class Fault(string rule, string details) : Exception($"{rule}\n{details}")
{
    public string Rule => rule;
}
