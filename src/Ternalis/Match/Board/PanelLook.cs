/*
 * Names the looks between which SlotPanel switches, one visible at a time.
 */
namespace Ternalis;

public enum PanelLook
{
    Normal,
    Hard,
    Background,
}
