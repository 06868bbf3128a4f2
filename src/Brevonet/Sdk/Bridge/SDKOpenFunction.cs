namespace VyrSDK;

/// <summary>What the device's services may offer or not. Buttons bound to a switch are there only while it is on.</summary>
public enum SDKOpenFunction
{
    InstallVersion = 1,
    FirstStartVer,
    IsWifi,
    ShowMoreGameStatic,
    AdsVideo,

    /// <summary>Off while the app is under review by a store; several features then take a modest form.</summary>
    DesignMode,
    ShowShare,
    ShowLogin,
    ShowFeedback,
    GDPRUser,
    ShowPolicy,
    ShowUserProtocol,
    ShowRealName,
    ShowContactInfo,
    VideoIsReady,
    ShowEvaluate,
    ShowGameBanHao,
    isSupportIap,
    isNeedResotre,
    ShowOppoGameCenter,
    DrawVideo,
    PrivacyRecall,
}
