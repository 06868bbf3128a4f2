using Diorama.Ui;

namespace VyrSDK;

/// <summary>The switches of the device's services, for everybody.</summary>
public static class SDKExtension
{
    /// <param name="refresh">Asks again instead of taking the last answer.</param>
    public static bool IsOpen(SDKOpenFunction function, bool refresh = false) => VyrSDKManager.Instance.GetSDKOpenFunctionState(function, refresh);

    /// <summary>The buttons are there only while the switch is on, and do what belongs to it.</summary>
    public static void BindFunctionBtn(SDKOpenFunction function, params IEnumerable<Button> buttons) => VyrSDKManager.Instance.BindFunctionBtn(function, buttons);
}
