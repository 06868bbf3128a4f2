namespace Brevonet;

/// <summary>When a video button is there.</summary>
public enum BtnShowType
{
    /// <summary>Only while a video is ready. The window asks with <see cref="VideoButton.CheckCanShowVideo"/>.</summary>
    Condition,

    SingleShow,

    /// <summary>As <see cref="SingleShow"/>, for several videos one after another.</summary>
    MultipleShow,
}
