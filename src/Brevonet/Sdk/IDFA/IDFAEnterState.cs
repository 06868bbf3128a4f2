namespace VyrSDK.IDFA;

/// <summary>What the entry that rewards a permission has to offer.</summary>
public enum IDFAEnterState
{
    /// <summary>The device can't give it.</summary>
    NoIDFA,
    NoOpenIDFA,
    NoReceiveAward,
    ReceiveAward,
}
