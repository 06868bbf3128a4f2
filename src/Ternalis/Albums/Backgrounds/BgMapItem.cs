using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class BgMapItem : BaseItem
{
    private const int Videos = 3;

    private static readonly Rgba PlainColor = new(0.18039216f, 0.20784314f, 0.29803923f);

    private BgItem _background = null!;

    public Action<BgMapItem>? onClick { get; set; }

    private static BgModel Backgrounds => Models.Get<BgModel>();

    private bool CanSelect => _background.type == BgType.None || _background.unlock || _background.mapList.TrueForAll(piece => piece == 1)
        || _background.bgGetType == BgGetType.Free || _background.bgGetType == BgGetType.AD && _background.ADCount >= Videos;

    public override void OnInitialized()
    {
        sceneObject.AddClick(() => onClick?.Invoke(this));
        Get<Button>("BtnSelect").AddClick(OnSelectClick);
        Get<Button>("BtnGet").AddClick(OnGetClick);
        Get<UIVideoBtn>("BtnAD").AddVideoPlayCallBack(OnVideoResult);
        Listen(ShopMessages.SubscriptionChanged, Refresh);
        Listen(PlayerMessages.Replaced, () => Init(Backgrounds.GetBgItemByID(_background.id)));
    }

    public void Init(BgItem background)
    {
        _background = background;
        LoadImage();
        Refresh();
    }

    public override void Refresh()
    {
        RefreshPieces();
        RefreshButtons();
    }

    private void LoadImage()
    {
        var picture = Get<Picture>("MapImg");
        if (_background.type == BgType.Texture)
            ResLoadHelper.LoadAsset(Backgrounds.GetResName(_background.id), info => Show(picture, info));
        else
            picture.Color = PlainColor;

        if (Backgrounds.GetPanelId(_background.id) is not 0 and var panel)
        {
            Get("PanelImg").Active = true;
            Get<Picture>("PanelImg").SetSprite($"panel_{panel}", "gamePlayHard");
        }
    }

    private void Show(Picture picture, ResourcesInfo info)
    {
        if (!IsDisposed && info.LoadSprite(0, 0) is { } sprite)
            picture.Sprite = sprite;
    }

    // Covers the picture with its missing pieces. Backgrounds from the pass have no pieces.
    private void RefreshPieces()
    {
        var size = Backgrounds.GetSize(_background.id);
        var isCovered = !CanSelect && _background.bgGetType != BgGetType.Pass;
        foreach (var side in (int[])[2, 3])
            Get($"Mask_{side}").Active = isCovered && side == size;
        for (var place = 0; place < _background.mapList.Count; place++)
            if (sceneObject.Named<UiNode>($"Piece_{size}_{place + 1}") is { } piece)
                piece.Active = _background.mapList[place] != 1;

        Get("Pieces").Active = isCovered;
        Get<Label>("TxtPieces").Text = $"{_background.mapList.Count(piece => piece == 1)}/{_background.mapList.Count}";
    }

    private void RefreshButtons()
    {
        var (way, canSelect) = (_background.bgGetType, CanSelect);
        Get("Tag").Active = way == BgGetType.Pass;
        var isChosen = canSelect && _background == Backgrounds.GetCurrentBgItem();
        Get("Chosen").Active = isChosen;
        UILangText.Of(Get("BtnSelect")).Show(isChosen ? "Play" : "Select"); // it opens the next level, too
        Get("BtnSelect").Active = canSelect;
        Get("BtnAD").Active = !canSelect && way == BgGetType.AD;
        Get("BtnGet").Active = !canSelect && way == BgGetType.Pass;
        Get("WaitTxt").Active = !canSelect && way == BgGetType.No;
        Get<Label>("ADText").Text = $"{_background.ADCount}/{Videos}";
    }

    private void OnSelectClick()
    {
        Backgrounds.ID = _background.id;
        MineReportManager.Instance.CollectMsg(CollectReportTyps.UseBg, $"{_background.id}");
        HomeMessages.ChoosePage.Send("");
        HomeMessages.Play.Send();
    }

    // This button is shown for backgrounds that come with the pass.
    private void OnGetClick() => VIPUI.Open();

    private void OnVideoResult(bool finished)
    {
        NLogger.Log(101, finished ? "播放完成" : "播放未完成,什么也不发生");
        if (!finished)
            return;
        Backgrounds.CountVideo(_background, Videos);
        Refresh();
    }
}
