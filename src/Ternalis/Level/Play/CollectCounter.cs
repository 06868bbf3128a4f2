/*
 * Shows how many objects were collected, after a flight from the place where each was found.
 * Receive launches a copy of the icon, and only its landing writes the count. Flights can overlap,
 * so _flying keeps the copies until they land or Hide destroys them.
 */
using System.Numerics;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class CollectCounter(UiNode plate, Picture icon, Label text)
{
    private const float Grown = 1.5f;
    private const float Time = 0.3f;
    private const float FlyTime = 0.6f;
    private const float FindSize = 2; // of the object at the start of its flight, compared to the icon

    private readonly List<UiNode> _flying = [];

    public void Hide()
    {
        _flying.ForEach(static find => find.Destroy());
        _flying.Clear();
        plate.Active = false;
        text.Text = "0";
    }

    /// <summary>
    /// The count is the new total, not an increment.
    /// </summary>
    public void Receive(int count, Vector3 from)
    {
        plate.Active = true;
        var find = (UiNode)icon.Duplicate();
        _flying.Add(find);
        find.Position = from;
        find.LocalScale = new Vector3(FindSize);
        find.Scale(1, FlyTime);
        find.Move(icon.Position, FlyTime).With(Ease.InQuad).Then(() =>
        {
            _flying.Remove(find);
            find.Destroy();
            icon.Pop();
            Show(count);
        });
    }

    private void Show(int count)
    {
        text.Text = $"{count}";
        // Start from normal size, in case an earlier count is still growing.
        text.LocalScale = Vector3.One;
        text.Scale(Grown, Time).Then(() => text.Scale(1, Time));
        plate.First<Particles>()?.Play();
    }
}
