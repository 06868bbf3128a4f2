namespace VyrSDK;

/// <summary>Groups of hosts, which can have their own windows.</summary>
public enum DomainGroup
{
    None,
    A,
    B,
    C,
    D,
    E,
}
