/*
 * Turns the text of a colour into an Rgba: either a known name in upper or lower case, or # with 6
 * or 8 hex digits. Find gives null for anything else, such as digits without the #.
 */
using System.Globalization;

namespace Diorama.Tools.Gui;

internal static class ColorNames
{
    private static readonly Dictionary<string, uint> Known = new(StringComparer.OrdinalIgnoreCase)
    {
        ["aqua"] = 0x00FFFF,
        ["black"] = 0x000000,
        ["blue"] = 0x6FA0FF, // pure blue is illegible on the dark windows
        ["brown"] = 0xA52A2A,
        ["cyan"] = 0x00FFFF,
        ["darkblue"] = 0x0000A0,
        ["fuchsia"] = 0xFF00FF,
        ["gray"] = 0x808080,
        ["green"] = 0x008000,
        ["grey"] = 0x808080,
        ["lightblue"] = 0xADD8E6,
        ["lime"] = 0x00FF00,
        ["magenta"] = 0xFF00FF,
        ["maroon"] = 0x800000,
        ["navy"] = 0x000080,
        ["olive"] = 0x808000,
        ["orange"] = 0xFFA500,
        ["purple"] = 0x800080,
        ["red"] = 0xFF0000,
        ["silver"] = 0xC0C0C0,
        ["teal"] = 0x008080,
        ["white"] = 0xFFFFFF,
        ["yellow"] = 0xFFFF00,
    };

    public static Rgba? Find(ReadOnlySpan<char> text)
    {
        // The digits are checked before Rgba.Hex sees them, so #12345 and #GG0000 give null.
        if (text is ['#', .. var digits])
            return digits.Length is 6 or 8 && uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out _) ? Rgba.Hex(text.ToString()) : null;
        // X6 keeps the leading zeros: navy, 0x80, becomes 000080.
        return Known.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text, out var color) ? Rgba.Hex(color.ToString("X6", CultureInfo.InvariantCulture)) : null;
    }
}
