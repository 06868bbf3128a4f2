namespace Brevonet;

/// <summary>Window layers, from back to front.</summary>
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
