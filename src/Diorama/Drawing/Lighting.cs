/*
 * Looks up the lights for world and UI in the current session's scenery at each access.
 */
namespace Diorama.Drawing;

public static class Lighting
{
    public static LightSet World => Session.Current.Scenery.WorldLight;
    public static LightSet Ui => Session.Current.Scenery.UiLight;
}
