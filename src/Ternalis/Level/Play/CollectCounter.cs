using System.Numerics;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Counts what is found among the objects while an event is on. It comes with the first find.</summary>
internal sealed class CollectCounter(UiNode plate, Label text)
{
    private const float Grown = 1.5f;
    private const float Time = 0.3f;

    public void Hide()
    {
        plate.Active = false;
        text.Text = "0";
    }

    public void Show(int count)
    {
        plate.Active = true;
        text.Text = $"{count}";
        text.LocalScale = Vector3.One;
        text.Scale(Grown, Time).Then(() => text.Scale(1, Time));
        plate.First<Particles>()?.Play();
    }
}
