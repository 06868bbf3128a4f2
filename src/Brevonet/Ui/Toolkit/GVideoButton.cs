using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Offers a video on a button of a package's window. Written in layouts as <c>&lt;gvideo id="1016"/&gt;</c> inside the button.</summary>
public sealed class GVideoButton : Component
{
    public int VideoId { get; init; }

    public ToolkitVideoBtn Video { get; private set; } = null!; // there as soon as the window has fetched the button

    public void SetData()
    {
        if (Video is not null || Node is not UiNode button)
            return;
        Video = button.Add(new ToolkitVideoBtn());
        Video.SetData(null, VideoId);
        button.Clicked += Video.OnClick;
    }
}
