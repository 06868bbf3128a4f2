/*
 * Shows a message with an OK button in the already open window, in a loop of its own that blocks
 * the caller. The constructor picks a font by the characters of the message, so it needs the
 * window's GL context. Show then resets the drawing state and redraws until the player confirms,
 * the window is closed or the callback asks to end.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>Shows a fatal error. Uses only the window, since anything else may be the cause.</summary>
internal sealed class FailureScreen
{
    private const string Answer = "OK";
    private const float FontSize = 26;
    private const float Margin = 40;

    private static readonly Color Ground = new(58, 42, 74, 255);
    private static readonly Color Writing = new(255, 244, 220, 255);
    private static readonly Color ButtonFace = new(240, 150, 60, 255);
    private static readonly Color LitButtonFace = new(255, 172, 84, 255);

    private readonly string _message;
    private readonly Font _font;

    public FailureScreen(string message, string fonts)
    {
        _message = message;
        _font = LoadFont(fonts);
    }

    public void Show(Func<bool> isAskedToEnd)
    {
        TakeOverDrawing();
        // EndDrawing waits to keep this rate and also polls the input, so the loop needs neither
        // itself. The limit is removed again after the loop.
        Raylib.SetTargetFPS(30);
        while (!Raylib.WindowShouldClose() && !isAskedToEnd())
        {
            // Computed anew in each frame, since the window can be resized. At 800 x 600 the
            // button covers x 310 to 490 and y 460 to 524.
            var button = new Rectangle(Raylib.GetScreenWidth() / 2f - 90, Raylib.GetScreenHeight() - 140, 180, 64);
            var isOver = Raylib.CheckCollisionPointRec(Raylib.GetMousePosition(), button);
            // Escape is asked for here because DesktopHost has switched off raylib's exit key.
            if (Raylib.IsKeyPressed(KeyboardKey.Escape) || (isOver && Raylib.IsMouseButtonReleased(MouseButton.Left)))
                break;

            Raylib.BeginDrawing();
            Raylib.ClearBackground(Ground);
            DrawMessage(Raylib.GetScreenWidth() - 2 * Margin);
            Raylib.DrawRectangleRounded(button, 0.6f, 12, isOver ? LitButtonFace : ButtonFace);
            DrawCentered(Answer, button.Position + button.Size / 2, Color.White);
            Raylib.EndDrawing();
        }
        Raylib.SetTargetFPS(0);
    }

    // Restores the GL state that raylib expects.
    private static void TakeOverDrawing()
    {
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableScissorTest();
        Rlgl.EnableColorBlend();
        // raylib sets the mode only if it differs from the last one.
        Rlgl.SetBlendMode(BlendMode.Additive);
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    // Returns the first font that has all characters of the message, otherwise the last one.
    private Font LoadFont(string folder)
    {
        // With only the few characters needed, raylib makes the texture too small.
        int[] characters = [.. Enumerable.Range(' ', '~' - ' ' + 1).Union(_message.EnumerateRunes().Select(character => character.Value).Where(character => character >= ' '))];
        // Stays in use if the folder is missing or has no fonts.
        var font = Raylib.GetFontDefault();
        foreach (var file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.ttf").Order(StringComparer.Ordinal) : Enumerable.Empty<string>())
        {
            // raylib can't open paths with characters outside the system's code page.
            font = Raylib.LoadFontFromMemory(".ttf", File.ReadAllBytes(file), (int)FontSize, characters, characters.Length);
            if (HasAll(font))
                break;
        }
        Raylib.SetTextureFilter(font.Texture, TextureFilter.Bilinear);
        return font;
    }

    /// <summary>
    /// A character that the font lacks has an image of width 0. The space is left out of the check,
    /// as it has nothing to draw.
    /// </summary>
    private static unsafe bool HasAll(Font font)
    {
        for (var i = 0; i < font.GlyphCount; i++)
            if (font.Glyphs[i] is { Value: > ' ', Image.Width: 0 })
                return false;
        return true;
    }

    /// <summary>
    /// Fills each line with words until the next one would exceed the width. A single word that is
    /// too wide stays whole on its own line, and an empty paragraph still takes up a line.
    /// </summary>
    private void DrawMessage(float width)
    {
        var place = new Vector2(Raylib.GetScreenWidth() / 2f, Raylib.GetScreenHeight() / 3f);
        foreach (var paragraph in _message.Split('\n'))
        {
            var line = new StringBuilder();
            foreach (var word in paragraph.Split(' '))
            {
                if (line.Length > 0 && Measure($"{line} {word}").X > width)
                {
                    DrawLine(line.ToString(), ref place);
                    line.Clear();
                }
                line.Append(line.Length > 0 ? " " : "").Append(word);
            }
            DrawLine(line.ToString(), ref place);
        }
    }

    private void DrawLine(string line, ref Vector2 place)
    {
        DrawCentered(line, place, Writing);
        // Moves the caller's place down by 26 * 1.4 = 36.4 for the next line.
        place.Y += FontSize * 1.4f;
    }

    private void DrawCentered(string text, Vector2 middle, Color color) => Raylib.DrawTextEx(_font, text, middle - Measure(text) / 2, FontSize, 1, color);

    /// <summary>
    /// Size and spacing must equal those in DrawCentered, or the text would be off its middle.
    /// </summary>
    private Vector2 Measure(string text) => Raylib.MeasureTextEx(_font, text, FontSize, 1);
}
