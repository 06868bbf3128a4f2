namespace Diorama.Content;

/// <summary>An asset with data that can be dropped and made again.</summary>
internal interface IHeavy
{
    /// <summary>Drops what was last used before this time of <see cref="Clock.AlwaysNow"/>.</summary>
    void Trim(double usedBefore);
}
