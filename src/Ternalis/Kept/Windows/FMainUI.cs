/*
 * Fills a list of five rows when shown; the renderer computes each row's level and marks the
 * current one by its position in the block.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Shows the five levels around the current one. Replaced by the home screen and no longer opened.</summary>
public sealed class FMainUI : FBaseUI
{
    private const int Block = 5;

    private RowList _levels = null!;

    public FMainUI() => (pkgName, resName) = ("Main", "MainUI");

    protected override void BindFrame()
    {
        _levels = Get<RowList>("view_menu");
        base.BindFrame();
    }

    protected override void OnShow(object?[] args)
    {
        var level = Player.CurLevel;
        // Level 13 has place 3, so the rows show 10 to 14 and row 3 is the chosen one.
        var place = level % Block;
        _levels.AddItemRender((index, row) =>
        {
            row.Touchable = false;
            row.Named<Label>("title")!.Text = $"{level - place + index}";
            row.State("Chosen")!.Page = index == _levels.Selected ? "yes" : "no";
        });
        (_levels.Count, _levels.Selected) = (Block, place);
        _levels.Active = false;
    }
}
