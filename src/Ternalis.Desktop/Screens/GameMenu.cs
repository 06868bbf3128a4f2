using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.Desktop.Screens;

/// <summary>The menu of all games in this program, currently one. Visible while no game runs.</summary>
internal sealed class GameMenu() : SystemScreen("ui/desktop/menu")
{
    private Task _quitBox = Task.CompletedTask;
    private bool _isStarting;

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
        // The program has begun another switch of games, which needs the game to go on.
        if (TransitionAnima.state == TransitionAnimaType.Hide && !_isStarting)
            Close(false);
        if (Input.WentDown(Key.Escape))
            AskToQuit();
    }

    // The game has already ended, so the level is read from its file.
    private static int SavedLevel()
    {
        GameData? progress = null;
        // Without the file the menu still starts the game, which reports the error.
        Guard.Run(() => progress = Json.Instance.ToRecord<GameData>(LocalFileCrypt.ReadDataFile(nameof(GameModel), perUser: true), []));
        return (progress ?? new GameData()).CurLevel;
    }

    private void Start()
    {
        if (TransitionAnima.state == TransitionAnimaType.Hide)
            return;
        _isStarting = true;
        Root.State("Game")!.Page = "loading";
        TransitionAnima.I.Hide(() => Close(true));
    }

    private void AskToQuit()
    {
        if (_quitBox.IsCompleted)
            _quitBox = QuitBox.Open();
    }
}
