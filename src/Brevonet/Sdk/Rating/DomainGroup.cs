namespace VyrSDK;

/// <summary>Groups of hosts, which may have windows of their own.</summary>
public enum DomainGroup
{
    None,
    A,
    B,
    C,
    D,
    E,
}
