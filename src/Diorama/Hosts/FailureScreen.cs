using System.Numerics;
using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>Tells why the game cannot go on. It needs nothing but the window, since anything else may be what is missing.</summary>
internal static class FailureScreen
{
    private const int Margin = 32;
    private const int FontSize = 20;

    private static readonly Color Ground = new(58, 42, 74, 255);
    private static readonly Color Writing = new(255, 244, 220, 255);
    private static readonly Color ButtonFace = new(240, 150, 60, 255);

    /// <summary>Returns when the player wants to quit.</summary>
    public static void Show(string message, Func<bool> isAskedToEnd)
    {
        Raylib.SetTargetFPS(30);
        while (!Raylib.WindowShouldClose() && !isAskedToEnd())
        {
            var button = new Rectangle(Raylib.GetScreenWidth() / 2f - 80, Raylib.GetScreenHeight() - 120, 160, 56);
            var isOver = Raylib.CheckCollisionPointRec(Raylib.GetMousePosition(), button);
            if (Raylib.IsKeyPressed(KeyboardKey.Escape) || (isOver && Raylib.IsMouseButtonReleased(MouseButton.Left)))
                break;

            Raylib.BeginDrawing();
            Raylib.ClearBackground(Ground);
            DrawWrapped(message, Raylib.GetScreenWidth() - 2 * Margin);
            Raylib.DrawRectangleRounded(button, 0.5f, 8, isOver ? Color.Orange : ButtonFace);
            var size = Raylib.MeasureTextEx(Raylib.GetFontDefault(), "Quit", FontSize, 2);
            Raylib.DrawTextEx(Raylib.GetFontDefault(), "Quit", button.Position + (button.Size - size) / 2, FontSize, 2, Color.White);
            Raylib.EndDrawing();
        }
        Raylib.SetTargetFPS(0);
    }

    private static void DrawWrapped(string text, float width)
    {
        var font = Raylib.GetFontDefault();
        var place = new Vector2(Margin, Raylib.GetScreenHeight() / 4f);
        var line = "";
        foreach (var word in text.Replace("\n", " \n ").Split(' '))
        {
            var longer = line.Length == 0 ? word : line + " " + word;
            if (word != "\n" && Raylib.MeasureTextEx(font, longer, FontSize, 2).X <= width)
            {
                line = longer;
                continue;
            }
            Raylib.DrawTextEx(font, line, place, FontSize, 2, Writing);
            place.Y += FontSize * 1.5f;
            line = word == "\n" ? "" : word;
        }
        Raylib.DrawTextEx(font, line, place, FontSize, 2, Writing);
    }
}
