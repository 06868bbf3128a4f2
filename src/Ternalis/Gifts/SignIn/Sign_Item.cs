/*
 * Shows one day of the sign-in week. SetData fills in the gift and marks days before today as
 * taken, then PlayJelly starts the wobble after a delay that depends on the day. When the wobble
 * ends, OnJellyComplete opens the gift if the day is today, or marks it as next if it is tomorrow;
 * other days stay as they are.
 */
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

// The days wobble one after the other, from last to first, and today's opens.
public sealed class Sign_Item : BaseItem
{
    private const float WobbleStep = 0.3f;
    private const float NextTime = 0.8f;
    private const float RiseTime = 0.3f;
    private const float Rise = 110;
    private const int MarkEffect = 9;
    private const int PrizeEffect = 10;

    /// <summary>
    /// Target scale in X and Y and the seconds to reach it. The stretch alternates between the axes
    /// and fades out; all steps together take 1.25 s.
    /// </summary>
    private static readonly (float X, float Y, float Time)[] Wobble =
    [
        (1, 1.6f, 0.2f), (1.5f, 1, 0.05f), (1, 1.4f, 0.05f), (1.3f, 1, 0.06f), (1, 1.3f, 0.06f), (1.2f, 1, 0.07f), (1, 1.2f, 0.07f),
        (1, 1.1f, 0.08f), (1.08f, 1, 0.08f), (1, 1.08f, 0.09f), (1.06f, 1, 0.09f), (1, 1.06f, 0.1f), (1.04f, 1, 0.1f), (1, 1.04f, 0.15f),
    ];

    private Picture _mark = null!;

    public Action<Sign_Item>? onClick { get; set; }

    public SignConfigConfig dayConfig { get; private set; } = null!;

    public SignConfigConfig todayConfig { get; private set; } = null!;

    /// <summary>
    /// The number of rows serves as the last id, so the ids must run from 1 without gaps.
    /// </summary>
    private static int LastDay => ConfigMgr.Instance.dicSignConfig.Count;

    /// <summary>
    /// SetData needs the mark for days already taken, so it has to be found before that.
    /// </summary>
    public override void InitializeComponent() => _mark = Get<Picture>("Get_1_Btn");

    public override void OnInitialized() => sceneObject.AddClick(() => onClick?.Invoke(this));

    public void SetData(SignConfigConfig day, SignConfigConfig today)
    {
        (dayConfig, todayConfig) = (day, today);
        sceneObject.State("Size")!.Page = day.id == LastDay ? "wide" : "small";
        Get<Picture>("Gift_item_icon").SetSprite($"day{day.id}_fd", "sevendays");
        Get<Picture>("item_icon").ShowProp(day.Gift.Prop);
        Get<Label>("item_num").Text = GiftText.Goods(day.Gift);
        Get<Label>("Day_1_text").Text = $"{day.id}";
        if (day.id < today.id)
            ShowClaimed("taken");
        // With seven days, day 7 starts at once, day 5 after 0.6 s and day 1 after 1.8 s.
        PlayJelly((LastDay - day.id) * WobbleStep);
    }

    public override void Dispose()
    {
        onClick = null;
        base.Dispose();
    }

    private void PlayJelly(float delay)
    {
        var gift = Get("Gift_item_icon");
        var wobble = new Timeline();
        wobble.Gap(delay);
        foreach (var (x, y, time) in Wobble)
            wobble.Add(gift.Scale(new Vector3(x, y, 1), time));
        wobble.Call(OnJellyComplete).OwnedBy(sceneObject);
    }

    private void OnJellyComplete()
    {
        // Tomorrow's wobble ends 0.3 s before today's, so with the wait of 0.8 s its mark appears
        // 0.5 s after today's gift opens. On the last day no item matches.
        if (dayConfig.id == todayConfig.id + 1)
            new Timeline().CallAt(NextTime, () => ShowMark(isNext: true)).OwnedBy(sceneObject);
        if (dayConfig.id == todayConfig.id)
            OpenGift();
    }

    private void OpenGift()
    {
        ShowClaimed("today");
        var prize = Get("item_icon");
        // From makes the tween start at the shifted spot and end where the icon belongs.
        prize.MoveSpot(prize.Spot - new Vector2(0, Rise), RiseTime).From().With(Ease.OutBack);
        _mark.Scale(2.2f, RiseTime).From().With(Ease.OutBounce);
        var effects = GameFrameEntry.GetModule<EffectModule>();
        effects.Show(PrizeEffect, prize);
        effects.Show(MarkEffect, sceneObject);
        Sounds.Play(AudioParams.AUDIO_GET_REWORD);
    }

    private void ShowClaimed(string page)
    {
        sceneObject.State("Gift")!.Page = page;
        ShowMark(isNext: false);
    }

    private void ShowMark(bool isNext)
    {
        _mark.SetSprite(isNext ? "next" : "received", "sevendays");
        _mark.Active = true;
    }
}
