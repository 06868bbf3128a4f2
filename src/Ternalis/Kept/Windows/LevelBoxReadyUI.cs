using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Shows the progress of the level box. The caller fills in the contents and handles the button.</summary>
public sealed class LevelBoxReadyUI : BaseUI
{
    public LevelBoxReadyUI() => UINode = EUINode.UIPopup;

    public Picture ChestProgressFill { get; private set; } = null!;

    public Label ChestFillText { get; private set; } = null!;

    public UiNode ProgressPanel { get; private set; } = null!;

    public UiNode ChestIcon_1 { get; private set; } = null!; // the box in progress
    public UiNode ChestIcon_2 { get; private set; } = null!; // the full box

    public Button BtnNext { get; private set; } = null!;

    public override void InitializeComponent()
    {
        (ChestProgressFill, ChestFillText, ProgressPanel) = (Get<Picture>("ChestProgressFill"), Get<Label>("ChestFillText"), Get("ProgressPanel"));
        (ChestIcon_1, ChestIcon_2, BtnNext) = (Get("ChestIcon_1"), Get("ChestIcon_2"), Get<Button>("BtnNext"));
    }
}
