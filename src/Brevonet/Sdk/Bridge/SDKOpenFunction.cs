namespace VyrSDK;

public enum SDKOpenFunction
{
    InstallVersion = 1,
    FirstStartVer,
    IsWifi,
    ShowMoreGameStatic,
    AdsVideo,
    DesignMode, // off while a store reviews the app; several features are reduced then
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
