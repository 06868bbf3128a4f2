/*
 * Names the entries that UserDataPrefs keeps for the player. These texts are the keys in the
 * stored file, so changing one makes the value saved under the old text unreachable. An entry has
 * room for a text, an integer and a float, and some keys use two of them for different things.
 */
namespace Brevonet;

public static class UserDataKey
{
    public const string MusicGameVolume = "MusicGameVolume";
    public const string SoundGameVolume = "SoundGameVolume";
    public const string MusicBeforeSilence = "GF_MusicBeforeSilence";
    public const string SoundBeforeSilence = "GF_SoundBeforeSilence";
    public const string Vibration = "GF_Vibration";
    public const string MineGameMainGame = "GF_MineGameMainGame";
    public const string FirstStart = "GF_FirstStart";
    /// <summary>
    /// Has no "GF_" prefix, like the two volume keys; adding one would lose the stored value.
    /// </summary>
    public const string Day = "Day";
    public const string CommonGold = "GF_CommonGold";
    public const string IsShowEvaluate = "GF_IsShowEvaluate";
    public const string LastShowEvaluateUIDay = "GF_LastShowEvaluateUIDay";
    public const string ShowEvaluateUICount = "GF_ShowEvaluateUICount";
    public const string ClickUserProtocol = "GF_ClickUserProtocol";
    public const string IDFA_Touchtime = "GF_IDFATouchtime";
    public const string Notice_Touchtime = "GF_NoticeTouchtime";
    public const string NoticeCount = "GF_NoticeCount";
    public const string IDFAIsOpen = "GF_IDFAIsOpen";
    /// <summary>
    /// The stored text differs from the constant's name, and the text is what counts.
    /// </summary>
    public const string IDFAReceiveAward = "GF_ReceiveAward";

    public const string LoginUserID = "GF_LoginUserID"; // text: the user's id; integer: whether this device's data belongs to the account
    public const string BindingUserID = "GF_BindingUserID"; // text: the account to which offline progress is being uploaded; integer: the attempts
}
