using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.Desktop.Screens;

/// <summary>All games of this program: one. It shows while none of them runs.</summary>
internal sealed class GameMenu() : SystemScreen("ui/desktop/menu")
{
    private Task _quitBox = Task.CompletedTask;

    protected override bool LiesOverCover => false;

    public static async Task Open()
    {
        if (await Ask(new GameMenu()))
            SDKMessage.Send(nameof(VyrSDKManager.showEngineGame), """{"gameName":"Ternalis"}""");
    }

    protected override void OnAdded()
    {
        Root.Named<Label>("TxtLevel")!.Text = $"{SavedLevel()}";
        Root.Named<Button>("BtnGame")!.Clicked += Start;
        Root.Named<Button>("BtnPlay")!.Clicked += Start;
        Root.Named<Button>("BtnQuit")!.Clicked += AskToQuit;
    }

    protected override void OnFrame(float delta)
    {
        if (Input.WentDown(Key.Escape))
            AskToQuit();
    }

    /// <summary>The game that knows it is gone, so the file has to tell.</summary>
    private static int SavedLevel()
    {
        GameData? progress = null;
        // Without it the menu still leads into the game, which says what is wrong.
        Guard.Run(() => progress = Json.Instance.ToRecord<GameData>(LocalFileCrypt.ReadDataFile(nameof(GameModel), perUser: true), []));
        return (progress ?? new GameData()).CurLevel;
    }

    private void Start()
    {
        if (TransitionAnima.state == TransitionAnimaType.Hide)
            return;
        Root.State("Game")!.Page = "loading";
        TransitionAnima.I.Hide(() => Close(true));
    }

    private void AskToQuit()
    {
        if (_quitBox.IsCompleted)
            _quitBox = QuitBox.Open();
    }
}
