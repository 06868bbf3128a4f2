namespace Ternalis;

/// <summary>Owns some fields of the player's record and lives as long as that: another player brings another record with parts of its own.</summary>
/// <param name="save">Saves the record soon.</param>
public abstract class RecordPart(GameData record, Action save)
{
    protected GameData Record => record;

    protected void SaveSoon() => save();

    protected void Save<T>(ref T field, T value)
    {
        if (Equals(field, value))
            return;
        field = value;
        save();
    }
}
