namespace Brevonet;

/// <summary>What the user-data file keeps under one key: a text, an integer and a number beside each other.</summary>
public sealed class UserVariable
{
    public string? Key;
    public string? StrVar;
    public int IntVar;
    public float FloatVar;

    public static UserVariable BuildVariable(string key, float value) => BuildVariable(key, null, 0, value);

    public static UserVariable BuildVariable(string key, int value) => BuildVariable(key, null, value, 0);

    public static UserVariable BuildVariable(string key, string value) => BuildVariable(key, value, 0, 0);

    public static UserVariable BuildVariable(string key, string? text, int number, float real) =>
        new() { Key = key, StrVar = text, IntVar = number, FloatVar = real };
}
