namespace Ternalis;

// Manages some fields of the player's data. Loading other data creates new parts.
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
