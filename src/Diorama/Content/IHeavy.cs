namespace Diorama.Content;

/// <summary>An asset whose data can be freed and reloaded.</summary>
internal interface IHeavy
{
    void Trim(double usedBefore); // in Clock.AlwaysNow
}
