/*
 * Names the built-in texts; each value is an index into BrevonetLang's arrays, so a new key needs
 * a text at the same position.
 */
namespace Brevonet;

public enum BrevonetLangKey
{
    VideoNoReady,
    AntiAddictionTips,
    BuyFailed,
    UnFinishOrderTips,
    True,
    Fasle,
    IapRestoreSuc,
    IapBuySuc,
    TimeOutTipes,
    Evaluate_Title,
    Evaluate_unLike,
    Evaluate_wait,
    Evaluate_GoEvaluate,
    Login_Reconnect,
    Iap_ContinueBuy,
    Login_GoLogin,
    Login_LoginTimeOut,
    Iap_UserTourist,
}
