namespace Brevonet;

/// <summary>A button that is notified when a video becomes available.</summary>
public interface IVyrVideoBtn
{
    void SetButtonState(BtnState state);

    /// <summary>Reports that the button was shown, or hidden by its window.</summary>
    void VideoBtnShow(bool isShown);
}
