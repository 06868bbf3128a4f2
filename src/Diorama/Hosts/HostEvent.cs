using System.Numerics;
using System.Text;
using Diorama.Inputs;

namespace Diorama.Hosts;

/// <param name="Place">PointerMoved, PointerDown: the place in the view. Resized: the new size of the window. WheelTurned: how far, in y.</param>
/// <param name="Character">What was typed.</param>
/// <param name="Finger">Which pointer; 0 is the mouse.</param>
internal readonly record struct HostEvent(HostEventKind Kind, Vector2 Place = default, Key Key = default, Rune Character = default, int Finger = 0, float Pressure = 1);
