namespace Ternalis;

/// <summary>A second set of sound ids. Unused, because the table "AudioConfig" has no such rows.</summary>
public static class AudioDefine
{
#pragma warning disable IDE1006 // The names are fixed.
    public const int bgm1 = 1;
    public const int crowd = 2;
    public const int flyDown = 3;
    public const int flyUp = 4;
    public const int park = 5;
    public const int pier = 6;
    public const int addMoney = 7;
    public const int click = 1001;
    public const int diamonds = 1002;
    public const int get = 1003;
    public const int on = 1005;
    public const int off = 1006;
    public const int page = 1007;
#pragma warning restore IDE1006
}
