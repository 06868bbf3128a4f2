namespace Brevonet;

/// <summary>A button that learns from the device's services whether a video is ready.</summary>
public interface IVyrVideoBtn
{
    void SetButtonState(BtnState state);

    /// <summary>Reports that the player sees the button, or that its window has hidden it.</summary>
    void VideoBtnShow(bool isShown);
}
