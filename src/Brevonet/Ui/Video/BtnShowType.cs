namespace Brevonet;

public enum BtnShowType
{
    Condition, // only while a video is available; the window calls CheckCanShowVideo
    SingleShow,
    MultipleShow, // for several videos in a row
}
