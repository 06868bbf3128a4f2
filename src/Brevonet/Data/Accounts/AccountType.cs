namespace Brevonet;

/// <summary>How the player is logged in. Above <see cref="None"/> the server keeps the progress as well.</summary>
public enum AccountType
{
    TryGame = 1,
    OnlyLogin = 2,
    None = 10,
    Tourist = 11,
    Account = 12,
}
