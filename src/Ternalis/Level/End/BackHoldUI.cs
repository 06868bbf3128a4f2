/*
 * Offers to free the slot row for coins and shows the toys that would return. RescueUI checks the
 * coins and then calls GoOn. GiveUp passes the same purchase to LoseUI, so both windows end in
 * ReviveWithBack.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

/// <summary>The slot row is full. For coins, the last toys return to the board.</summary>
public sealed class BackHoldUI : RescueUI
{
    protected override int Price => Settings.BackReviveCoin;

    public override void OnInitialized()
    {
        base.OnInitialized();
        ShowToys();
    }

    protected override void GoOn() => ReviveWithBack();

    protected override void GiveUp() => LoseUI.Open(ReviveWithBack, Price);

    protected override void Reopen() => Popups.Show<BackHoldUI>();

    private void ShowToys()
    {
        // Places count from 0 but the boxes from "Toy1", so the window needs a box for each of the
        // RevivedItems toys.
        foreach (var (place, toy) in Slots.Row.Latest(UndoAction.RevivedItems).Index())
        {
            var box = Get<ModelBox>($"Toy{place + 1}");
            var kind = IndentPrefabSizeConfig.Of(toy.myName);
            box.Pose = new Vector3(kind.rotateX, kind.rotateY, 0);
            // The model may arrive after the window is gone, so the box is checked first.
            Assets.Load<Template>($"prefabs/{toy.myName}", model => box.OrNull()?.Show(model));
        }
    }

    // Buys an undo, which the play screen uses immediately.
    private static void ReviveWithBack()
    {
        // The payment belongs to the rescue itself, because LoseUI runs it too. If it fails,
        // nothing is given.
        if (!Player.CoinChange(false, Settings.BackReviveCoin))
            return;
        new Reward(PropType.BACK, 1).Give();
        LevelMessages.UndoBought.Send();
        CustomReportManager.Instance.ReportGameRevive("clean");
    }
}
