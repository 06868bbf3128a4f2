namespace Brevonet;

public enum BtnState
{
    Hide,
    ActiveNotClick, // visible, but no video is available
    Active,
}
