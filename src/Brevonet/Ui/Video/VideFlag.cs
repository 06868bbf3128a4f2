namespace VyrSDK;

public enum VideFlag
{
    Flag1, // for a reward
    Flag2, // for a revival
    Flag3, // to unlock something
}
