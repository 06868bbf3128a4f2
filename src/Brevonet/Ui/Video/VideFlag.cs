namespace VyrSDK;

/// <summary>What a video is watched for: a reward, a revival, or to unlock something.</summary>
public enum VideFlag
{
    Flag1,
    Flag2,
    Flag3,
}
