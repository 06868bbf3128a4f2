namespace Brevonet;

/// <summary>How the player is logged in. For all types above <see cref="None"/> progress is also stored on the server.</summary>
public enum AccountType
{
    TryGame = 1,
    OnlyLogin = 2,
    None = 10,
    Tourist = 11,
    Account = 12,
}
