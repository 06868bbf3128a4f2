/*
 * Handles the end of a lost ring level. OnInitialized states the loss and its cause and shows up
 * to two missed toys. From there a watched video leads to ReviveRingLevel, which restarts the same
 * game type. The close button needs two clicks: the first only swaps the question, the second goes
 * home. _firstClose holds which of the two questions is open.
 */
using Brevonet;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>A lost ring level. Offers another attempt for a video, and asks twice before giving up.</summary>
public sealed class SpecialFailUI : RingEndUI
{
    private const float SwellSize = 1.1f;
    private const float SwellTime = 0.075f;
    private const float SecondAnswer = 0.4f;

    private bool _firstClose = true;

    public SpecialFailUI() => (OpenAnim, CloseAnim) = (EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public override void OnInitialized()
    {
        base.OnInitialized();
        Sounds.Play(AudioParams.AUDIO_TIMEUP);
        Get("Talk_2").Active = Get("BtnDirect").Active = false;
        Get<Label>("TxtTip").Text = Texts.Get("You will lose your collected coins!").Replace("XX", Texts.Number(Prize));
        Get<Button>("BtnClose").AddClick(OnCloseClick);
        Get<UIVideoBtn>("BtnAD").AddVideoPlayCallBack(OnVideoResult);
        SpecialLevelUI.OfferWhileOpen(Get<Button>("BtnAD"));
        // An expired clock is named as the cause even if no rings are left either.
        sceneObject.State("Why")!.Page = GameControl.I.Run.Rules.Clock.IsOver ? "time" : "rings";
        sceneObject.Transition("breathe")!.Play();
        ShowToys();
    }

    // Shows two of the kinds that haven't been hit.
    private void ShowToys()
    {
        // Several places can hold the same kind, hence Distinct. Missed kinds A, A and B fill both
        // boxes; A alone fills Toy1 and hides Toy2. With none the loop doesn't run and the boxes
        // stay as they are.
        string[] kinds = [.. (RingManager.Instance?.Rules.Places ?? []).Where(static place => !place.IsRinged).Select(static place => place.Kind).Distinct()];
        for (var i = 0; i < 2 && kinds.Length > 0; i++)
        {
            var box = Get<ModelBox>($"Toy{i + 1}");
            box.Active = i < kinds.Length;
            // The model arrives in a callback, when the box may be gone already; OrNull then skips
            // Show.
            if (box.Active)
                Assets.Load<Template>($"prefabs/{kinds[i]}", model => box.OrNull()?.Show(model));
        }
    }

    private void OnCloseClick()
    {
        if (_firstClose)
        {
            _firstClose = false;
            // Ignore a double click, so that it doesn't answer both questions.
            var button = Get("BtnClose");
            button.Touchable = false;
            new Timeline().CallAt(SecondAnswer, () => button.Touchable = true).OwnedBy(sceneObject);
            (Get("Talk_1").Active, Get("Talk_2").Active) = (false, true);
            Swell(Get("Bubble"));
            Hop(Get("Toy1"));
            Hop(Get("Toy2"));
            return;
        }
        Sounds.Play(AudioParams.AUDIO_GIVEUP);
        CloseSelf();
        MoudleManager.Instance.CallEvent(NOTFICTION.Level_Fail_Home);
        GameControl.I.GoBackHomeUI(true);
    }

    private static void Swell(UiNode node) => node.Scale(SwellSize, SwellTime).Then(() => node.Scale(1, SwellTime));

    /// <summary>
    /// Takes 0.14 + 0.16 = 0.3 seconds, so the toy is back at its starting place before the close
    /// button answers again after 0.4.
    /// </summary>
    private static void Hop(UiNode toy)
    {
        var place = toy.Spot;
        toy.MoveSpot(place + new System.Numerics.Vector2(0, 36), 0.14f).With(Ease.OutQuad).Then(() => toy.MoveSpot(place, 0.16f).With(Ease.InQuad));
    }

    private void OnVideoResult(bool isWatched)
    {
        CLog.Log(isWatched ? "视频播放结束" : "视频播放未结束,什么也没有发生");
        if (isWatched && !IsClosing)
            ReviveRingLevel();
    }

    private void ReviveRingLevel()
    {
        Player.SpecialAD = false;
        // SpecialLevelUI chooses its "again" page by this flag, so a revived level no longer
        // counts as lost there.
        Rings.IsLost = false;
        MineReportManager.Instance.RingMsg(RingReportType.Rivive);
        GameControl.I.RestartGame(null, GameControl.I.GameType, checkHp: false);
        CloseSelf();
    }
}
