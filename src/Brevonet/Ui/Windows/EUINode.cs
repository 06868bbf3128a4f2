namespace Brevonet;

public enum EUINode
{
    // From back to front.
    UIMain,
    UIWindow,
    UIPopup,
    UITip,
    UIAlert,
    UIStory,
    UIMessage,
}
