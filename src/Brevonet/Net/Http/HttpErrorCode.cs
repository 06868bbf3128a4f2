namespace Brevonet;

/// <summary>Server codes for a login that is no longer valid.</summary>
public static class HttpErrorCode
{
    public const int TOKEN_NO = 1004;
    public const int TOKEN_INVALID = 1006;
    public const int TOKEN_Replaced = 1019;
}
