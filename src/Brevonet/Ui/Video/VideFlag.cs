namespace VyrSDK;

/// <summary>The purpose of a video: a reward, a revival, or unlocking something.</summary>
public enum VideFlag
{
    Flag1,
    Flag2,
    Flag3,
}
