using System.Numerics;
using System.Text;
using Diorama.Inputs;

namespace Diorama.Hosts;

/// <param name="Place">PointerMoved, PointerDown: position in the view. Resized: new size of the window. WheelTurned: distance, in y.</param>
/// <param name="Character">The typed character.</param>
/// <param name="Finger">Pointer id; 0 is the mouse.</param>
internal readonly record struct HostEvent(HostEventKind Kind, Vector2 Place = default, Key Key = default, Rune Character = default, int Finger = 0, float Pressure = 1);
