/*
 * Takes up to eight unannounced toys from the player model, then lays them out as cells in rows of
 * three, each popping up a little after the one before. OpenBefore has to run before
 * OnInitialized, which reads the list it fills. The models load through callbacks and are
 * collected in Player.objs, which Dispose empties again while it sends the Off messages that match
 * the On messages of the start.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Presents the toys that appear in the next levels.</summary>
public sealed class GiftOpenUI : BaseUI
{
    public const int Room = 8;

    private const float FirstToy = 0.3f;
    private const float Pause = 0.08f;
    private const float PopTime = 0.3f;
    private const int RowLength = 3;

    // Scale at which toys start to grow. It can't be 0, because the toy's size is calculated from the size of its cell.
    private const float Small = 0.01f;

    // Index of the middle of nine cells.
    private const int Middle = 4;

    private IReadOnlyList<string> _toys = [];
    private UiNode? _row;

    public GiftOpenUI() => (UINode, OpenAnim, CloseAnim, AwaitsRest) = (EUINode.UIPopup, EUIAnim.FadeIn, EUIAnim.FadeOut, true);

    public static GiftOpenUI Open() => Show<GiftOpenUI>([]);

    // Marks the toys as announced.
    public override void OpenBefore() => _toys = Player.TakeNewToys(Room);

    public override void OnInitialized()
    {
        LightMessages.ModelOn.Send();
        LightMessages.CameraOn.Send();
        Delay.Call(sceneObject, FirstToy, static () => Sounds.Play(AudioParams.AUDIO_Build));
        Get<Button>("CloseDayBtn").AddClick(CloseSelf);
        Get<Button>("SureBtn").AddClick(CloseSelf);
        // Eight toys and a star before the fifth make nine cells, so the star sits in the centre
        // of three full rows.
        var isFull = _toys.Count == Room;
        for (var i = 0; i < _toys.Count; i++)
        {
            if (isFull && i == Middle)
                ShowCell("Star", i);
            ShowToy(_toys[i], i);
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        Player.objs.Clear();
        LightMessages.ModelOff.Send();
        LightMessages.CameraOff.Send();
    }

    private void ShowToy(string toy, int place)
    {
        var cell = ShowCell("Cell", place);
        ResLoadHelper.LoadPrefab(toy, info =>
        {
            // The prefab can arrive after the window has closed. Adding its model then would leave
            // it in Player.objs, which Dispose has already cleared.
            if (IsDisposed)
                return;
            var box = cell.Named<ModelBox>("Toy")!;
            box.Show(info.mainObject as Template);
            if (box.Shown is { } shown)
                Player.objs.Add(shown);
        });
    }

    private UiNode ShowCell(string template, int place)
    {
        if (_row is null || _row.Children.Count == RowLength)
            _row = (UiNode)Get("Row").Duplicate(Get("GiftPanel"));
        var cell = (UiNode)Get(template).Duplicate(_row);
        // Each place starts 0.08 s after the one before: place 0 at 0.3 s, place 7 at 0.86 s.
        cell.Named<UiNode>("Content")!.Scale(Small, PopTime).From().With(Ease.OutBack).After(FirstToy + place * Pause);
        return cell;
    }
}
