namespace VyrSDK.IDFA;

/// <summary>The state of the entry that rewards the tracking permission.</summary>
public enum IDFAEnterState
{
    /// <summary>The permission is not available on this device.</summary>
    NoIDFA,
    NoOpenIDFA,
    NoReceiveAward,
    ReceiveAward,
}
