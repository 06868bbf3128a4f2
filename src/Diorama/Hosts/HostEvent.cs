using System.Numerics;
using System.Text;
using Diorama.Inputs;

namespace Diorama.Hosts;

/// <param name="Place">PointerMoved: the place in the view. Resized: the new size of the window. WheelTurned: how far, in y.</param>
/// <param name="Character">What was typed.</param>
internal readonly record struct HostEvent(HostEventKind Kind, Vector2 Place = default, Key Key = default, Rune Character = default);
