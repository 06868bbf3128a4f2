/*
 * Lets VideoServices tell a bound button whether a video is available.
 */
namespace Brevonet;

public interface IVyrVideoBtn
{
    void SetButtonState(BtnState state);

    void VideoBtnShow(bool isShown); // for analytics
}
