/*
 * Offers the start button, switches the background music when it opens, and tells the loading
 * screen to go once it is there.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Home.</summary>
public sealed class MainMenuUI : BaseUI
{
    private Button _start = null!;

    public MainMenuUI() => UINode = EUINode.UIMain;

    public override void InitializeComponent() => _start = Get<Button>("BtnPlay");

    public override void OnInitialized()
    {
        _start.Clicked += Start;
        GameControl.I.ChangeBgm(true);
    }

    public override void OpenLater() => MsgDispatcher.SendMessage(GameEvent.CloseLodingUI_Fill);

    private void Start()
    {
        // Nothing happens on a tap if the check refuses entry.
        if (GameControl.I.CheckGameEnter())
            GameControl.I.StartGame();
    }
}
