/*
 * Celebrates a won level in steps. OnInitialized fills in time and coins and prepares the coin
 * flight, then OpenLater connects the buttons and starts the stars and coins after short delays.
 * Each star that lights up also adds one to the chest. Both buttons end in GoHome, which acts
 * differently once the home scene is active.
 */
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>A won level, with its stars and rewards. Both buttons return home.</summary>
public sealed class GameStarUI : BaseUI
{
    private const float StarTime = 0.2f;
    private const float FirstStar = 0.65f; // seconds until the first star, after the fanfare
    private const float DropTime = 0.3f;
    private const float DropSize = 2.2f;
    private const float CoinDelay = 0.6f;

    private Picture[] _stars = [];
    private StarChest _chest = null!;
    private CoinCounter _counter = null!;
    private CoinFlight _coins = null!;

    public GameStarUI() => (UINode, AwaitsRest) = (EUINode.UIPopup, true);

    // The player's level has already been increased when this window opens.
    private static int WonLevel => Player.CurLevel - 1;

    public override void InitializeComponent()
    {
        _stars = [Get<Picture>("ImgStar1"), Get<Picture>("ImgStar2"), Get<Picture>("ImgStar3")];
        _chest = new StarChest(Get("ImgChest"), Get<Picture>("ImgChestBar"), Get<Label>("TxtChest"));
    }

    public override void OnInitialized()
    {
        var left = GameControl.I.GameProgressTime;
        var level = Player.GetLevelCfgByID(WonLevel);
        Get<Label>("TxtTime").Text = $"{left / 60}:{left % 60:00}";
        Get("PnlTime").Active = level.duration > 0;
        Get<Label>("TxtCoin").Text = $"+{level.coin}";
        // Only prepared here. OpenLater hands the flight to the counter after CoinDelay.
        _coins = CoinFlight.Await(level.coin, Lifetime);
        GameControl.I.HoldStreakCoins(Lifetime);
        _counter = Get("Coins").Add(new CoinCounter());
        FoundBadges.Show(Get("CoinCollect"), Get("ModelCollect"), Get("Firecrackers"));
    }

    public override void Refresh() => Get<Label>("Title").Text = Texts.Get("Level XX Clear").Replace("XX", $"{WonLevel}");

    /// <summary>
    /// The buttons are connected only here, so they do nothing before this step.
    /// </summary>
    public override void OpenLater()
    {
        base.OpenLater();
        Get<Button>("BtnClose").AddClick(OnCloseClick);
        Get<Button>("BtnStart").AddClick(OnStartClick);
        Delay.Call(sceneObject, FirstStar, () => PlayStars(0, GameControl.I.GetWinStarCount()));
        Delay.Call(sceneObject, CoinDelay, () => _counter.Receive(_coins, Get("ImgCoin").Position));
    }

    /// <summary>
    /// Lights one star and calls itself for the next until index reaches count, so a count of 0
    /// lights none. The count must not exceed the three pictures. The next star starts when this
    /// one has grown, while its drop is still bouncing: drops begin about 0.85, 1.05 and 1.25 s
    /// after OpenLater.
    /// </summary>
    private void PlayStars(int index, int count)
    {
        if (index == count)
            return;
        var star = _stars[index];
        star.Active = true;
        star.Scale(1, StarTime).Then(() =>
        {
            var lit = star.Children[0];
            lit.Active = true;
            // Starts at 2.2 times its size and shrinks to 1, which looks like a fall into place.
            lit.LocalScale = new Vector3(DropSize);
            lit.Scale(1, DropTime).With(Ease.OutBounce);
            Sounds.Play(AudioParams.AUDIO_STAR_GROUP[index]);
            // The chest starts at the count before this win, so it needs exactly one call per
            // star.
            _chest.Add();
            PlayStars(index + 1, count);
        });
    }

    private void OnCloseClick() => GoHome(isMainButton: false);

    private void OnStartClick() => GoHome(isMainButton: true);

    // The home screen closes this window once it is visible. Closing it earlier would show the empty board.
    private void GoHome(bool isMainButton)
    {
        // In the home scene, a tap closes the window only if the home screen exists and has
        // finished waiting. Otherwise the tap is ignored.
        if (GameControl.I.SceneState == SceneState.Main)
        {
            if (Windows.GetUI<MainMenuUI>() is { } home && home.Await().IsCompleted)
                CloseSelf();
            return;
        }
        RunCloseAction();
        if (isMainButton && Player.IsWinShowInterest)
            MoudleManager.Instance.CallEvent(NOTFICTION.Level_Win_Home);
        GameControl.I.GoBackHomeUI(false);
    }
}
