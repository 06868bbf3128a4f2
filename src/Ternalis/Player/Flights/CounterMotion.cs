/*
 * Swells an icon to 1.18 times its size and back, taking 0.07 seconds each way.
 */
using System.Numerics;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI;

internal static class CounterMotion
{
    private const float Popped = 1.18f;
    private const float PopTime = 0.07f;

    public static void Pop(this UiNode icon)
    {
        // A pop that interrupts another starts from normal size.
        icon.LocalScale = Vector3.One;
        icon.Scale(Popped, PopTime).Then(() => icon.Scale(1, PopTime));
    }
}
