namespace VyrSDK;

/// <summary>Optional functions of the device's services. Buttons bound to a function are visible only while it is on.</summary>
public enum SDKOpenFunction
{
    InstallVersion = 1,
    FirstStartVer,
    IsWifi,
    ShowMoreGameStatic,
    AdsVideo,

    /// <summary>Off while a store reviews the app; several features are reduced then.</summary>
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
