using Brevonet;

namespace Ternalis.UI;

/// <summary>Opens windows that the game may not have yet.</summary>
internal static class LaterWindows
{
    private const string Space = "Ternalis.UI.MainMenu";

    /// <summary>The page where coins are sold.</summary>
    public static bool HasShop => Exists("ShopUI");

    public static bool Exists(string name) => typeof(LaterWindows).Assembly.GetType($"{Space}.{name}") is not null;

    /// <returns>False when there is no such window.</returns>
    public static bool Open(string name, params object?[] args) => Exists(name) && GameFrameEntry.GetModule<UIModule>().Open(Space, name, args) is not null;
}
