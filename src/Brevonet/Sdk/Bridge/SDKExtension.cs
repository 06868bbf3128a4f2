using Diorama.Ui;

namespace VyrSDK;

public static class SDKExtension
{
    public static bool IsOpen(SDKOpenFunction function, bool refresh = false) => VyrSDKManager.Instance.GetSDKOpenFunctionState(function, refresh);

    /// <summary>Shows the buttons only while the function is on, and runs it when they are tapped.</summary>
    public static void BindFunctionBtn(SDKOpenFunction function, IEnumerable<Button> buttons) => VyrSDKManager.Instance.BindFunctionBtn(function, buttons);

    public static void BindFunctionBtn(SDKOpenFunction function, Button button, IEnumerable<object>? args = null) => BindFunctionBtn(function, [button]); // args is ignored
}
