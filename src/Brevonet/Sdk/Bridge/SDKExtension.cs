using Diorama.Ui;

namespace VyrSDK;

/// <summary>Short access to the switches of the device's services.</summary>
public static class SDKExtension
{
    /// <param name="refresh">Asks the service again instead of using the last answer.</param>
    public static bool IsOpen(SDKOpenFunction function, bool refresh = false) => VyrSDKManager.Instance.GetSDKOpenFunctionState(function, refresh);

    /// <summary>Shows the buttons only while the function is on, and runs it when they are tapped.</summary>
    public static void BindFunctionBtn(SDKOpenFunction function, params IEnumerable<Button> buttons) => VyrSDKManager.Instance.BindFunctionBtn(function, buttons);
}
