using Brevonet;

namespace Ternalis.UI;

/// <summary>Opens windows that the game may not have yet.</summary>
internal static class LaterWindows
{
    private const string Space = "Ternalis.UI.MainMenu";

    /// <summary>The page where coins are sold.</summary>
    public static bool HasShop => Exists("ShopUI");

    public static bool Exists(string name) => typeof(LaterWindows).Assembly.GetType($"{Space}.{name}") is not null;

    /// <summary>The few offers that are shown over another window.</summary>
    /// <param name="back">Runs when the player closes it.</param>
    /// <param name="prop">What he has too few of.</param>
    /// <returns>False when there is none.</returns>
    public static bool OpenSmallShop(Action? back, PropType prop = PropType.None) => Open("Little_ShopUI", back, prop);

    public static bool Open(string name, params object?[] args) => Exists(name) && GameFrameEntry.GetModule<UIModule>().Open(Space, name, args) is not null;
}
