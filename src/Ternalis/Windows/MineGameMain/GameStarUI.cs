/*
 * Shows on the popup layer and leads back home when its home button is clicked.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>A level is won.</summary>
public sealed class GameStarUI : BaseUI
{
    public GameStarUI() => UINode = EUINode.UIPopup;

    public override void OnInitialized() => Get<Button>("BtnHome").Clicked += GameControl.I.GoBackHomeUI_UnActive;
}
