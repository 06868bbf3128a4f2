/*
 * Shows how full the star box is while GameStarUI lights its stars. It begins with the total
 * before this win and gains one per Add, so bar and text reach the current total with the last
 * star.
 */
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class StarChest
{
    private const float FillTime = 0.3f;

    private readonly UiNode _chest;
    private readonly Picture _bar;
    private readonly Label _text;
    private readonly int _room = Activities.StarBox.Star;
    private int _stars = Math.Max(0, Activities.StarCount - GameControl.I.GetWinStarCount()); // before this win

    public StarChest(UiNode chest, Picture bar, Label text)
    {
        (_chest, _bar, _text) = (chest, bar, text);
        _bar.Fill = Share;
        ShowCount();
    }

    /// <summary>
    /// With room for 20, 15 stars give 0.75 and 22 give 1. The cast prevents an integer division.
    /// </summary>
    private float Share => Math.Min(1, _stars / (float)_room);

    public void Add()
    {
        _stars++;
        ShowCount();
        _bar.Fill(Share, FillTime);
        _chest.Pop();
    }

    private void ShowCount()
    {
        _text.Text = $"{Math.Min(_stars, _room)}/{_room}";
        _bar.Panel = _stars < _room ? "fill gold" : "fill green";
    }
}
