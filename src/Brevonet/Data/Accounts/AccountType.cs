namespace Brevonet;

public enum AccountType
{
    TryGame = 1,
    OnlyLogin = 2,
    None = 10, // above it, progress is also stored on the server
    Tourist = 11,
    Account = 12,
}
