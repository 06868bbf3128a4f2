/*
 * Fills one round button of the home screen from a RoundEntry. InitializeComponent looks up the
 * parts, OnInitialized sets names, icon and click once, and Refresh reads the changing values
 * again. _share keeps the share last shown, so ShowShare runs only on a change and can tell a
 * rise, which is animated, from a first value or a fall, which is set at once.
 */
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal class RoundEntryItem(RoundEntry entry) : BaseItem
{
    // Both ends of the arc are hidden behind the label, so the visible part looks completely empty or full.
    private const float ArcStart = 0.086f;
    private const float ArcLength = 0.81f;
    private const float FillTime = 1;
    private const float Circle = 360;

    private const float Pill = 112;
    private const float WidePill = 140;

    // Texts of this length, such as "17:24:36", use the wide label.
    private const int LongText = 8;

    private Picture _bar = null!;
    private Label _text = null!;
    private UiNode _pill = null!;
    private UiNode _spark = null!;
    private UiNode _badge = null!;
    private float? _share;

    public override void InitializeComponent() => (_bar, _text, _pill, _badge, _spark) = (Get<Picture>("Bar"), Get<Label>("Text"), Get("Pill"), Get("Badge"), Get("Spark"));

    public override void OnInitialized()
    {
        var button = Get<Button>("Button");
        button.Name = $"Btn{entry.Name}";
        _bar.Name = $"Img{entry.Name}Bar";
        _spark.Name = $"Pnl{entry.Name}BarUpEffect";
        // An icon without a slash has no second part and throws here.
        var (atlas, sprite) = (entry.Icon.Split('/')[0], entry.Icon.Split('/')[1]);
        Get<Picture>("Icon").SetSprite(sprite, atlas);
        Get<Picture>("Shade").SetSprite(sprite, atlas);
        button.AddClick(entry.Open);
    }

    public override void Refresh()
    {
        _text.Text = entry.Text;
        Get<Label>("Time").Text = entry.Time ?? "";
        sceneObject.State("Time")!.Page = entry.Time is null ? "none" : "shown";
        _pill.Size = _pill.Size with { X = _text.Text.Length < LongText ? Pill : WidePill };
        _badge.Active = entry.News > 0;
        Get<Label>("News").Text = $"{entry.News}";
        // A first refresh without a share finds null equal to null, so the template's own "Kind"
        // page stays.
        if (entry.Share != _share)
            ShowShare(entry.Share);
    }

    private void ShowShare(float? share)
    {
        sceneObject.State("Kind")!.Page = share is null ? "door" : "bar";
        // Maps the share onto the visible arc: 0 gives 0.086, 0.5 gives 0.491 and 1 gives 0.896.
        var fill = ArcStart + ArcLength * Math.Clamp(share ?? 0, 0, 1);
        if (_share is null || share < _share)
        {
            _bar.Fill = fill;
            Get("Ready").Active = share >= 1;
        }
        else
        {
            // The spark starts from the fill shown now and uses the same time and ease as the bar,
            // which keeps the two together.
            SendSpark(_bar.Fill, fill);
            _bar.Fill(fill, FillTime).With(Ease.Linear).Then(() => Get("Ready").Active = share >= 1);
        }
        _share = share;
    }

    // Moves a spark along with the end of the arc.
    private void SendSpark(float from, float to)
    {
        _spark.Active = true;
        Tweens.Number(from, to, FillTime, fill => _spark.LocalAngles = new Vector3(0, 0, -Circle * fill), _spark).With(Ease.Linear).Then(() => _spark.Active = false);
    }
}
