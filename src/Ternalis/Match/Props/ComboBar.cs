/*
 * Shows the running combo: a bar filled each frame with the share reported by the level's rules,
 * and a count that pops up with each Combo message. Dress adapts the background and text edge to
 * the panel.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

public sealed class ComboBar(UiNode overlay) : Component
{
    private const float Grown = 1.5f;
    private const float FadeTime = 0.2f;

    private static readonly Rgba HardEdge = Rgba.Hex("#701C3C");

    private readonly UiNode _parent = overlay.Named<UiNode>("ProgressComboParent")!;
    private readonly Picture _fill = overlay.Named<Picture>("ProgressCombo")!;
    private readonly Picture _ground = overlay.Named<Picture>("ProgressBg")!;
    private readonly Label _text = overlay.Named<Label>("TxtCombo")!;
    /// <summary>
    /// Read at construction, before Dress can replace the colour, so that the normal look can
    /// return.
    /// </summary>
    private readonly Rgba _usualEdge = overlay.Named<Label>("TxtCombo")!.OutlineColor;
    /// <summary>
    /// Starts with the enum's default value, so a first Dress with that value changes nothing.
    /// </summary>
    private PanelLook _look;

    public void Place(Vector3 place) => _parent.LocalPosition = place;

    public void Dress(PanelLook look)
    {
        if (look == _look)
            return;
        _look = look;
        // Other looks have a background for each panel: id 3 gives "propgressBg_3".
        var (sprite, atlas) = look switch
        {
            PanelLook.Normal => ("propgressBg", "gamePlay"),
            PanelLook.Hard => ("propgressBg", "gamePlayHard"),
            _ => ($"propgressBg_{Models.Get<BgModel>().GetCurPanelId()}", "gamePlayHard"),
        };
        _ground.SetSprite(sprite, atlas);
        _text.OutlineColor = look == PanelLook.Normal ? _usualEdge : HardEdge;
    }

    protected override void OnAdded()
    {
        this.Listen(LevelMessages.Combo, Show);
        this.Listen(LevelMessages.Restarted, () => _text.Text = "");
    }

    protected override void OnFrame(float delta) => _fill.Fill = GameControl.I.Run.Rules.Combo.Share;

    // -1 when the combo ends: the empty bar stays visible. 0 hides it.
    private void Show(int count)
    {
        _text.Text = count > 0 ? $"x{count}" : "";
        // Only the text is cleared at -1. Going on would fade the bar in or out.
        if (count < 0)
            return;
        _parent.Fade(count > 0 ? 1 : 0, FadeTime);
        _text.Scale(Grown, 0.2f).Then(() => _text.Scale(1, 0.1f));
    }
}
