namespace Brevonet;

/// <summary>When a video button is visible.</summary>
public enum BtnShowType
{
    /// <summary>Only while a video is available. The window checks with <see cref="VideoButton.CheckCanShowVideo"/>.</summary>
    Condition,

    SingleShow,

    /// <summary>Like <see cref="SingleShow"/>, for several videos in a row.</summary>
    MultipleShow,
}
