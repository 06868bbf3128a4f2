namespace Brevonet;

/// <summary>A button that learns from the device's services whether a video is ready.</summary>
public interface IVyrVideoBtn
{
    void SetButtonState(BtnState state);
}
