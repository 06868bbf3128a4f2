namespace Brevonet;

/// <summary>The codes with which a server refuses a login that was good before.</summary>
public static class HttpErrorCode
{
    public const int TOKEN_NO = 1004;
    public const int TOKEN_INVALID = 1006;
    public const int TOKEN_Replaced = 1019;
}
