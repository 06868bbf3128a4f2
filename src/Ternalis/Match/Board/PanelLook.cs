namespace Ternalis;

public enum PanelLook
{
    Normal,
    Hard,
    Background, // matches the chosen background
}
