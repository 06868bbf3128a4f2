namespace Ternalis;

public enum HpUIType
{
    Normal,
    NoBlood, // the player wants to start a level but has no lives
    Before,
}
