using Raylib_cs;

namespace Diorama.Hosts;

internal sealed class WindowIcon(string content)
{
    // Systems scale icons badly, so they get several sizes to choose from.
    private static readonly int[] Sides = [128, 64, 48, 32, 24, 16];

    private Task<Image[]>? _pictures;

    // macOS uses the icon of the program's bundle.
    private bool _isDone = OperatingSystem.IsMacOS();

    public void Update()
    {
        if (_isDone)
            return;
        // Reading starts after the first frame, to avoid delaying it.
        _pictures ??= Task.Run(() => Read(Path.Combine(content, "icon.png")));
        if (!_pictures.IsCompleted)
            return;
        _isDone = true;
        var pictures = _pictures.Result;
        if (pictures.Length > 0)
            Show(pictures);
        Array.ForEach(pictures, Raylib.UnloadImage);
    }

    private static unsafe void Show(Image[] pictures)
    {
        fixed (Image* first = pictures)
            Raylib.SetWindowIcons(first, pictures.Length);
    }

    // Empty if there is no icon.
    private static unsafe Image[] Read(string file)
    {
        if (!File.Exists(file))
            return [];
        var data = File.ReadAllBytes(file);
        fixed (byte* first = data, ending = ".png"u8)
        {
            var whole = Raylib.LoadImageFromMemory((sbyte*)ending, first, data.Length);
            if (whole.Data == null)
                return [];
            Raylib.ImageFormat(ref whole, PixelFormat.UncompressedR8G8B8A8);
            Image[] pictures = [.. Sides.Select(side =>
            {
                var picture = Raylib.ImageCopy(whole);
                Raylib.ImageResize(ref picture, side, side);
                return picture;
            })];
            Raylib.UnloadImage(whole);
            return pictures;
        }
    }
}
