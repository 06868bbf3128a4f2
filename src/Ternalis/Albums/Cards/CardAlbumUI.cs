using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

public sealed class CardAlbumUI : BaseUI
{
    // Seconds until a reward window covers the album.
    private const float VeilTime = 0.5f;

    private readonly Dictionary<UiNode, CardGroupItem> _rows = []; // only for the groups in view
    private RowList _groups = null!;

    // The 3D toys are drawn in front of all flat windows, so they are hidden while a reward is shown.
    private bool _showsModels = true;

    public override void InitializeComponent() => _groups = Get<RowList>("TopPanel");

    public override void OnInitialized()
    {
        LightMessages.WindowOn.Send();
        Listen(AlbumMessages.RewardSeen, ShowAnew);
        Listen(AlbumMessages.ShowModels, ShowModels);
        Listen(FrameMessages.WindowCloses, window =>
        {
            if (window is CommonRewardUI)
                ShowModels(true);
        });
        Listen(AlbumMessages.ScrollBy, share => _groups.Scrolled += new System.Numerics.Vector2(0, share));
        Listen(PlayerMessages.Replaced, ShowGroups);
        UILangText.Of(Get("HowTo")).Show("Album.HowTo", ConfigMgr.Instance.settingConfig.ActivityOpenLevel);
        _groups.Render = ShowGroup;
        ShowGroups();
    }

    public override void Dispose()
    {
        base.Dispose();
        LightMessages.WindowOff.Send();
    }

    private void ShowGroups()
    {
        sceneObject.State("Cards")!.Page = Cards.SystemList.Exists(static group => group.Owned > 0) ? "some" : "none";
        _groups.Count = Cards.SystemList.Count;
    }

    private void ShowGroup(int place, UiNode row)
    {
        if (!_rows.TryGetValue(row, out var group))
        {
            _rows[row] = group = new CardGroupItem();
            group.InstantiateNoNewItem(row);
        }
        group.Init(Get("CardOneItem"), Cards.SystemList[place]);
        group.SetCardPanel(_showsModels);
    }

    // Waits until the reward window covers the album, so that the player never sees empty cards.
    private void ShowModels(bool show)
    {
        _showsModels = show;
        if (show)
            RefreshModels();
        else
            TimeUtil.SequenceCallBack(VeilTime, RefreshModels).OwnedBy(sceneObject);
    }

    private void RefreshModels()
    {
        foreach (var group in _rows.Values)
            group.SetCardPanel(_showsModels);
    }

    private void ShowAnew()
    {
        LightMessages.WindowOn.Send();
        AlbumMessages.ShowModels.Send(true);
        _groups.Refresh();
    }
}
