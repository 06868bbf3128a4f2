using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Ternalis.UI.MainMenu;

namespace Ternalis;

/// <summary>Takes the latest objects out of the row and lets them fall onto the board again.</summary>
/// <param name="container">Holds what lies on the board.</param>
internal sealed class UndoAction(Node container) : Component
{
    private const int RevivedItems = 3;
    private const float GrowTime = 0.2f;
    private const float FlyTime = 1.5f;
    private const float FastSpin = 600;

    private IReadOnlyList<Vector3> _landings = [Vector3.UnitY * 10];

    /// <summary>Objects on their way.</summary>
    public List<Item> Returning { get; } = [];

    protected override void OnAdded()
    {
        this.Listen(PropMessages.UseUndo, wish => Use(isFree: wish.Paid != 1));
        this.Listen(PropMessages.UseFreeUndo, Grant);
        this.Listen(LevelMessages.Revived, Revive);
        this.Listen(LevelMessages.Restarted, Returning.Clear);
        this.Listen(BoardMessages.Measured, corners => _landings = LandingGrid.Of(corners));
    }

    /// <summary>The player's own undo. In a full row it does as much as a revive.</summary>
    private void Use(bool isFree)
    {
        if (Slots.Row.Items.Count == 0 || !PropUse.Pay(PropType.BACK, isFree))
            return;
        if (Slots.fail)
            LevelMessages.Revived.Send();
        else
            TakeBack(Player.StrengthOf(PropType.BACK));
    }

    /// <summary>An undo out of a cube.</summary>
    private void Grant()
    {
        if (Slots.Row.Items.Count == 0 || !PropUse.Pay(PropType.BACK, isFree: true))
            return;
        TakeBack(Player.StrengthOf(PropType.BACK));
        if (!Slots.fail)
            return;
        // The player has filled the row while the cube was still bursting.
        Slots.Reopen();
        ViewQueneManager.Instance.Close<BackHoldUI>();
    }

    private void Revive()
    {
        TakeBack(RevivedItems);
        Slots.Reopen();
    }

    private void TakeBack(int count)
    {
        for (var taken = 0; taken < count && Slots.Row.TakeLatest() is { } item; taken++)
            Return(item);
        Slots.SortItem();
    }

    private void Return(Item item)
    {
        // Ends the animation of an object that has just landed: it would shrink it to its size in the row.
        Tweens.EndAll(item.Node);
        item.SetParent(container);
        item.Node.Layer = Consts.LAYER_Backing;
        item.rotateSpeed = FastSpin;
        item.Resize(1, GrowTime);
        Returning.Add(item);
        item.Home = Rng.Game.Pick(_landings);
        item.Node.Move(item.Home, FlyTime).OwnedBy(item).Then(() => Land(item));
    }

    private void Land(Item item)
    {
        Returning.Remove(item);
        item.StopRotate();
        item.State = ItemState.Normal;
        item.SetRig(true);
    }
}
