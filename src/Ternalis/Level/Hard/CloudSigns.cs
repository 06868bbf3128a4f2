/*
 * Shows the countdowns of the cloud that hides part of the board: a notice shortly before it
 * comes, then the time left on the cloud itself. Begin creates or removes the cloud to match the
 * level. It has to run before the cloud's messages arrive, because only Create sets the label that
 * they write to.
 */
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class CloudSigns(GamePlayUI window) : Component
{
    private const int Notice = 5; // seconds of warning
    private const int FewSeconds = 3;
    private const float FlyTime = 4; // slower than the small cloud with helpers, and without its bouncing

    private static readonly Rgba White = new(1, 1, 1);
    private static readonly Rgba Red = Rgba.Hex("#FF8A6B");

    private readonly UiNode _sky = window.Get("Sky");
    private readonly UiNode _notice = window.Get("ShelterNotice");
    private readonly Label _noticeTime = window.Get<Label>("TxtShelterNotice");
    private CloudMove? _cloud;
    private Label? _time;

    public void Begin()
    {
        _notice.Active = false;
        var hasCloud = Player.CurLeveCfg.ShelterLevel != 0;
        // Nothing changes if the cloud is already there or already absent, so repeated calls don't
        // stack clouds.
        if (hasCloud == _cloud is not null)
            return;
        _cloud?.CloseSelf();
        _cloud = hasCloud ? Create() : null;
    }

    protected override void OnAdded()
    {
        this.Listen(RowMessages.CloudTime, Count);
        this.Listen(RowMessages.CloudComes, () =>
        {
            Sounds.Play(AudioParams.AUDIO_Cloud);
            Show(_time!, Slots.ShelterLeft);
        });
    }

    private CloudMove Create()
    {
        var node = (UiNode)Assets.Now<Template>("ui/parts/cloud")!.Create(_sky);
        _time = node.Named<Label>("TxtShelterTime");
        var cloud = node.Add(new CloudMove { flyTime = FlyTime, ease = Ease.InOutSine });
        cloud.Init();
        return cloud;
    }

    private void Count(int left)
    {
        if (Slots.IsSheltered && left > 0)
            Show(_time!, left);
        // Without shelter, 5 to 1 seconds show the notice; 0 seconds or a cloud that has come
        // hides it.
        var isNear = !Slots.IsSheltered && left is > 0 and <= Notice;
        if (isNear)
            Show(_noticeTime, left);
        if (isNear == _notice.Active)
            return;
        // Also needed for hiding, as the notice must stay active while it shrinks; Then switches
        // it off afterwards.
        _notice.Active = true;
        _notice.LocalScale = new(isNear ? 0 : 1);
        _notice.Scale(isNear ? 1 : 0, 0.2f).With(isNear ? Ease.OutBack : Ease.InQuad).Then(() => _notice.Active = isNear);
    }

    private static void Show(Label label, int seconds)
    {
        label.Text = $"{seconds}";
        label.Color = seconds <= FewSeconds ? Red : White;
        label.Pop();
    }
}
