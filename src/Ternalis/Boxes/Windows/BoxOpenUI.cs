using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

// Gifts are given when the player closes the window.
public abstract class BoxOpenUI : BaseUI
{
    private const float ButtonPause = 1;
    private const float OpenTime = 0.25f;
    private const float FlightTime = 0.45f;
    private const float Pause = 0.2f;

    // A larger number of gifts is placed closer together.
    private const int MostGifts = 3;

    private static readonly Vector3 Squashed = new(1.1f, 0.85f, 1);

    private readonly List<UiNode> _shown = [];

    protected BoxOpenUI() => UINode = EUINode.UIPopup;

    public sealed override string UIPath => "MainMenu/BoxOpenUI";

    protected abstract string Kind { get; } // Star, Level or Model

    protected abstract IReadOnlyList<Reward> Gifts { get; }

    protected virtual float GiftTime => 1; // seconds until the lid opens

    public override void OnInitialized()
    {
        sceneObject.State("Kind")!.Page = Kind;
        Get<Button>("BtnClose").AddClick(OnCloseClick);
    }

    public override void OpenLater() =>
        new Timeline().CallAt(GiftTime, ShowGifts).CallAt(GiftTime + ButtonPause, ShowButton).OwnedBy(sceneObject);

    protected abstract bool Claim(); // false if the box isn't full or has already been claimed

    private void ShowGifts()
    {
        sceneObject.State("Lid")!.Page = "open";
        Get("Chest").Scale(Squashed, OpenTime).From().With(Ease.OutBack);
        Sounds.Play(AudioParams.AUDIO_Open_Chest);
        var row = Get("PnlProp");
        foreach (var gift in Gifts)
        {
            var place = (UiNode)Get("Gift").Duplicate(row);
            place.Named<Picture>("Icon")!.ShowProp(gift.Prop);
            place.Named<Label>("Count")!.Text = GiftText.Of(gift);
            _shown.Add(place);
        }
        row.LocalScale = new Vector3(Math.Min(1, MostGifts / (float)Math.Max(1, _shown.Count)));
        for (var i = 0; i < _shown.Count; i++)
            FlyOut(_shown[i].Named<UiNode>("Card")!, i * Pause);
    }

    private void FlyOut(UiNode card, float delay)
    {
        var place = card.Position;
        card.Position = Get("Chest").Middle;
        card.LocalScale = Vector3.Zero;
        new Timeline().Gap(delay).Add(card.Move(place, FlightTime).With(Ease.OutCubic)).Join(card.Scale(1, FlightTime).With(Ease.OutBack)).OwnedBy(card);
    }

    private void ShowButton()
    {
        Get("BtnClose").Active = true;
        Get("BtnClose").Scale(0, OpenTime).From().With(Ease.OutBack);
    }

    private void OnCloseClick()
    {
        // Read the gifts first, because claiming the box moves on to the next one.
        var gifts = Gifts;
        if (!IsClosing && Claim())
            Activities.RewardAni(gifts, _shown);
        CloseSelf();
    }
}
