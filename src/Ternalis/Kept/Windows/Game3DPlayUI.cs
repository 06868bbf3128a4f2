/*
 * Collects the screen's elements by name in InitializeComponent, each as the type of the array
 * that lists it. Elements and IceBurst are of use only after that call: before it, the first is
 * empty and the second null.
 */
using Brevonet;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>The screen of a future 3D game mode. It only finds its elements; the game mode will fill them.</summary>
public sealed class Game3DPlayUI : BaseUI
{
    /// <summary>
    /// A name must be unique across all four arrays, since ToDictionary throws on a repeated key.
    /// </summary>
    private static readonly string[] Labels =
        ["TxtCountDown", "TxtCombo", "TxtStar", "TxtLevel", "TxtNoticeCount", "TxtIceCount", "TxtBackCount", "LockNoticeLVL", "LockFreezeLVL", "LockBackLVL"];

    private static readonly string[] Pictures =
        ["ProgressCombo", "ImgStar", "ImgTopFreeze", "ImgTopSnow", "ImgBotFreezeLeft", "ImgBotFreezeRight", "hand"];

    private static readonly string[] Buttons =
        ["BtnPause", "BtnNotice", "BtnIce", "BtnAddNotice", "BtnAddIce", "BtnAddBack", "BtnBack"];

    private static readonly string[] Places =
    [
        "GetTime", "NoticeIcon", "IceIcon", "PlayArea", "BorderTop", "BorderBottom", "BorderLeft", "BorderRight", "BorderBottom_Object",
        "StarResourceRoot", "LockBtnFreeze", "LockBtnNotice", "LockBtnBack", "Citie_Mask",
    ];

    public IReadOnlyDictionary<string, UiNode> Elements { get; private set; } = new Dictionary<string, UiNode>();
    public Particles IceBurst { get; private set; } = null!;

    public override void InitializeComponent()
    {
        Elements = Find<Label>(Labels).Concat(Find<Picture>(Pictures)).Concat(Find<Button>(Buttons)).Concat(Find<UiNode>(Places)).ToDictionary(node => node.Name);
        IceBurst = Get<Node>("Match_Effect_bingdong").First<Particles>()!;
    }

    /// <summary>
    /// Select is lazy, so the lookups happen only when ToDictionary walks the result.
    /// </summary>
    private IEnumerable<UiNode> Find<T>(string[] names) where T : UiNode => names.Select(Get<T>);
}
