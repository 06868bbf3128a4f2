namespace Brevonet;

/// <summary>The layer that a window stands on, back to front.</summary>
public enum EUINode
{
    UIMain,
    UIWindow,
    UIPopup,
    UITip,
    UIAlert,
    UIStory,
    UIMessage,
}
