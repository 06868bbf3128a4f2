/*
 * Draws many assets as a grid of captioned cells, on as many pages as needed. Write splits the
 * paths into pages, fills each cell through the caller's show action, and photographs each page
 * through Shoot. A page is destroyed before the next one is built.
 */
using System.Numerics;
using Diorama;
using Diorama.Ui;

namespace Workshop.Sheets;

internal static class ContactSheet
{
    private const int Columns = 8, Rows = 12;
    private const float Cell = 130, Caption = 22;

    public static void Write(string name, string folder, IReadOnlyList<string> paths, Rgba ground, Action<string, UiNode> show)
    {
        // A page holds 8 x 12 = 96 cells, so 100 paths give two pages, with 96 and 4 cells.
        // Without paths no picture is written.
        var pages = paths.Chunk(Columns * Rows).ToList();
        for (var page = 0; page < pages.Count; page++)
        {
            var sheet = new Picture("sheet", UiRoot.Of(UiLayer.UIWindow)) { Panel = "plain", Color = ground };
            sheet.Stretch();
            for (var i = 0; i < pages[page].Length; i++)
                AddCell(sheet, i, pages[page][i], show);
            Shoot(Path.Combine(folder, $"{name}-{page + 1}.png"));
            sheet.Destroy();
        }
    }

    public static void Shoot(string file)
    {
        for (var frame = 0; frame < 10; frame++) // until everything has been loaded
            App.Step();
        Console.WriteLine(Photo.Take(file) ? file : $"{file} could not be written.");
    }

    private static void AddCell(UiNode sheet, int index, string path, Action<string, UiNode> show)
    {
        var (column, row) = (index % Columns, index / Columns);
        // Centres the grid on the sheet. The first cell lies at -3.5 x 132 = -462 and 5.5 x 158 =
        // 869, and the whole grid takes 1056 x 1896.
        var place = new Vector2((column - (Columns - 1) / 2f) * (Cell + 2), ((Rows - 1) / 2f - row) * (Cell + Caption + 6));
        show(path, new UiNode("cell", sheet) { Size = new Vector2(Cell - 14), Spot = place + new Vector2(0, Caption / 2) });
        _ = new Label("name", sheet)
        {
            Text = Path.GetFileNameWithoutExtension(path),
            FontSize = 20,
            Color = Rgba.Hex("#3B2A78"),
            Align = TextAlign.Center,
            Shrink = true,
            Size = new Vector2(Cell, Caption),
            Spot = place - new Vector2(0, Cell / 2),
        };
    }
}
