using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Makes a button of a package's window offer a video. Layouts write <c>&lt;gvideo id="1016"/&gt;</c> inside the button.</summary>
public sealed class GVideoButton : Component
{
    public int VideoId { get; init; }

    /// <summary>What windows listen to. It is there once the window has fetched the button.</summary>
    public ToolkitVideoBtn Video { get; private set; } = null!;

    public void SetData()
    {
        if (Video is not null || Node is not UiNode button)
            return;
        Video = button.Add(new ToolkitVideoBtn());
        Video.SetData(null, VideoId);
        button.Clicked += Video.OnClick;
    }
}
