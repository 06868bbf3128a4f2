namespace Diorama.Content;

/// <summary>An asset whose data can be freed and reloaded.</summary>
internal interface IHeavy
{
    /// <summary>Frees the data if it was last used before this time (<see cref="Clock.AlwaysNow"/>).</summary>
    void Trim(double usedBefore);
}
