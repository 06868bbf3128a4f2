using System.Numerics;
using System.Text;
using Diorama.Inputs;

namespace Diorama.Hosts;

// Place is a position in the view, the window's new size, or the distance of the wheel, in y. Finger 0 is the mouse.
internal readonly record struct HostEvent(HostEventKind Kind, Vector2 Place = default, Key Key = default, Rune Character = default, int Finger = 0, float Pressure = 1, double Time = 0);
