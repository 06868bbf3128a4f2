namespace VyrSDK.IDFA;

/// <summary>The state of the entry that rewards the tracking permission.</summary>
public enum IDFAEnterState
{
    NoIDFA, // the permission isn't available on this device
    NoOpenIDFA,
    NoReceiveAward,
    ReceiveAward,
}
