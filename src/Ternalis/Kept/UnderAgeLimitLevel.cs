/*
 * Sets up the age notice button on start: it picks the picture by the level from AppUserManager
 * and opens the notice on a click, or hides the button when the level is 0 or the app info page
 * version equals OwnPage.
 */
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis;

public sealed class UnderAgeLimitLevel : Component
{
    private const int OwnPage = 2;

    public Button? m_button { get; init; }

    public IReadOnlyList<Sprite> imgs { get; init; } = []; // for all ages, 12+ and 16+

    protected override void OnStart()
    {
        if (m_button is null)
        {
            CLog.Warning("SDK:适龄提醒按钮未找到");
            return;
        }
        if (imgs.Count < 3)
        {
            CLog.Warning("SDK:适龄提醒所需的按钮图不全");
            return;
        }

        var level = AppUserManager.Instance.GetUnderAgeLimitLevelStatic();
        if (level == 0 || SDKToolManager.Instance.GetAppInfoPageVersion() == OwnPage)
        {
            Log.Info("SDK:适龄提醒返回值是0，隐藏适龄提醒按钮");
            m_button.Active = false;
            return;
        }
        // Levels other than 16 and 12, such as 8, get the picture for all ages.
        m_button.Sprite = imgs[level == 16 ? 2 : level == 12 ? 1 : 0];
        m_button.AddClick(OnClickBtn);
    }

    private static void OnClickBtn() => AppUserManager.Instance.ShowEligibleAgeAlertStatic();
}
