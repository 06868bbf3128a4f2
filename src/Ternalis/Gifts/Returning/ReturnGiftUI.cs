/*
 * Shows a closed chest that opens by its button or by a tap anywhere, with prizes from
 * Player.OpenReturnChest. The Chest stays disabled until OpenChest has started the opening
 * animations; from then on taps go to the base class. Four other windows are closed when this one
 * is set up.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

// For players who return after several days.
public sealed class ReturnGiftUI : ChestUI
{
    /// <summary>
    /// Shared by the chest's OpenTime and the tweens in OpenChest, so that they keep the same
    /// length.
    /// </summary>
    private const float ChestTime = 0.15f;

    private bool _isOpen;

    public ReturnGiftUI() => (OpenAnim, AwaitsRest) = (EUIAnim.ScaleIn, true);

    public override string UIPath => "MainMenu/ReturnGiftUI";

    protected override bool IsLevelChest => GetArg<bool>(0);

    protected override float StayTime => 2.3f;

    public static ReturnGiftUI Open(bool isLevelChest = false) => Show<ReturnGiftUI>([isLevelChest]);

    public override void OnInitialized()
    {
        base.OnInitialized();
        (Chest.OpenTime, Chest.Enabled) = (ChestTime, false);
        Get<Button>("openBtn").AddClick(OpenChest);
        Windows.Close<DayGiftUI>();
        Windows.Close<NormalGiftUI>();
        Windows.Close<GameReadyUI>();
        Windows.Close<CollecBoxUI>();
    }

    protected override IReadOnlyList<PropData> TakePrizes() => Player.OpenReturnChest();

    protected override void TapAnywhere()
    {
        if (_isOpen)
            base.TapAnywhere();
        else
            OpenChest();
    }

    private void OpenChest()
    {
        // The button and a tap anywhere both lead here, so the flag keeps the animations from
        // starting twice.
        if (_isOpen)
            return;
        _isOpen = true;
        Get("CloseChest").Scale(1.15f, ChestTime);
        Get("friends").MoveSpot(Get("friends").Spot + 24 * System.Numerics.Vector2.UnitY, ChestTime).Repeat(2, Loop.Swing);
        sceneObject.Transition("farewell")!.Play();
        Chest.Enabled = true;
    }
}
