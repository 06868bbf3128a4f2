namespace Workshop.Tours;

/// <summary>The windows of a subject, with sample data. Each subject of the game has a class in the folder <c>Subjects</c>, which is found by itself.</summary>
internal abstract class Stops
{
    public virtual IReadOnlyList<Stop> AtHome => [];

    public virtual IReadOnlyList<Stop> InLevel => [];
}
