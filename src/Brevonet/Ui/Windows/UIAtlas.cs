/*
 * Shared name constants; the value of PublickBg ends in BK, not Bg.
 */
namespace Brevonet;

public static class UIAtlas
{
    public const string PublickIcon = "PublickIcon";
    public const string PublickBg = "PublickBK";
    public const string ItemIcon = "ItemIcon";
}
