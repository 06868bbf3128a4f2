/*
 * Groups helpers for screen units and bytes, for text, and for loading the game's assembly. Screen
 * density and assembly name are held by PerSession, so they must be set in the session that uses
 * them. Invalid arguments are mostly reported as BrevonetException.
 */
using System.Globalization;
using System.Reflection;
using System.Text;
using Diorama;

namespace Brevonet;

public static class Utility
{
    public static class Converter
    {
        private const float CentimetersPerInch = 2.54f;

        /// <summary>
        /// Zero means not set yet; GetInchesFromPixels throws until the value is positive.
        /// </summary>
        private static readonly PerSession<float> Dpi = new(() => 0);

        public static float ScreenDpi { get => Dpi.Value; set => Dpi.Value = value; } // set by GameFrameEntry.CommonSettings

        /// <summary>
        /// At 96 DPI, 192 pixels are 2 inches and thus 5.08 centimetres.
        /// </summary>
        public static float GetCentimetersFromPixels(float pixels) => CentimetersPerInch * GetInchesFromPixels(pixels);

        public static float GetInchesFromPixels(float pixels) =>
            ScreenDpi > 0 ? pixels / ScreenDpi : throw new BrevonetException("You must set screen DPI first.");

        public static string GetStringFromBytes(byte[] bytes) =>
            Encoding.UTF8.GetString(bytes ?? throw new BrevonetException("Bytes is invalid."));
    }

    public static class Text
    {
        public static string Format(string format, params object?[] args)
        {
            if (format is null)
                throw new BrevonetException("Format is invalid.");
            if (args is null)
                throw new BrevonetException("Args is invalid.");
            // Follows the current culture, so decimal separators depend on it, unlike in
            // Utils.LogForMat.
            return string.Format(CultureInfo.CurrentCulture, format, args);
        }

        /// <summary>
        /// ObjectPoolManager uses the result as its key, so a changed format affects how pools are
        /// found.
        /// </summary>
        public static string GetFullName(Type type, string name) => string.IsNullOrEmpty(name) ? type.FullName! : $"{type.FullName}.{name}";
    }

    public static class LibraryUtility
    {
        private static readonly PerSession<string> Name = new(() => "Ternalis");

        public static string GameLibrary { get => Name.Value; set => Name.Value = value; } // the assembly with the game's models and procedures

        public static Assembly? LoadGameLibrary()
        {
            try
            {
                return Assembly.Load(GameLibrary);
            }
            catch (Exception error) when (error is IOException or BadImageFormatException)
            {
                Log.Error(error, GameLibrary);
                return null;
            }
        }
    }
}
