/*
 * Collects the characters that are needed and puts them from the theme's fonts into one ImGui
 * texture. Need assigns each new character to the first font that has it and marks the texture as
 * outdated; Update, called before each ImGui frame, then rebuilds it and raises Edition. Font
 * files and character ranges lie in native memory that ImGui refers to, so Dispose must wait until
 * the context is destroyed.
 */
using System.Runtime.InteropServices;
using System.Text;
using Diorama.Content;
using Diorama.Ui;
using ImGuiNET;

namespace Diorama.Tools.Gui;

/// <summary>The theme's fonts for ImGui, in one texture with all characters used so far.</summary>
internal sealed unsafe class GuiFonts(IReadOnlyList<string> paths) : IDisposable
{
    // Larger than usually displayed, so that texts stay sharp when scaled up.
    private const float SheetSize = 30;

    private readonly List<Font> _fonts = [.. paths.Select(static path => new Font(path))];
    /// <summary>
    /// Includes characters that no font has, so that they are searched for only once.
    /// </summary>
    private readonly HashSet<int> _known = [];
    private bool _isOutdated;

    public int Edition { get; private set; } // increases with every new texture

    // Missing characters are available from the next frame on.
    public void Need(string text)
    {
        foreach (var rune in text.EnumerateRunes())
            Need(rune);
    }

    public void Update(ImGuiIOPtr io)
    {
        if (Edition > 0 && !_isOutdated)
            return;
        if (Edition == 0)
            for (var character = ' '; character <= '~'; character++)
                Need(new Rune(character));
        _isOutdated = false;
        Edition++;
        // Must come before AddTo, which frees the ranges that the old texture refers to.
        io.Fonts.Clear();
        var isFirst = true;
        foreach (var font in _fonts.Where(static font => font.Characters.Count > 0))
        {
            // Merged fonts are a single one for ImGui, so a text can mix their characters.
            font.AddTo(io.Fonts, SheetSize, merges: !isFirst);
            isFirst = false;
        }
        if (isFirst)
            io.Fonts.AddFontDefault();
        io.Fonts.TexDesiredWidth = 1024;
        // Called only because it builds the texture.
        io.Fonts.GetTexDataAsAlpha8(out byte* _, out _, out _);
        // Brings 30 down to 20, a factor of 0.67. ImGui's default font is 13 high and gets 1.54.
        io.FontGlobalScale = GuiLook.TextSize / (isFirst ? 13 : SheetSize);
    }

    public void Dispose() => _fonts.ForEach(static font => font.Dispose());

    private void Need(Rune rune)
    {
        // ImGui supports only 16-bit characters.
        if (rune.Value is < ' ' or > 0xFFFF || !_known.Add(rune.Value) || _fonts.Find(font => font.Has(rune.Value)) is not { } font)
            return;
        font.Characters.Add((ushort)rune.Value);
        _isOutdated = true;
    }

    private sealed class Font(string path) : IDisposable
    {
        private void* _file;
        private int _length;
        private ushort* _ranges;

        public SortedSet<ushort> Characters { get; } = [];

        public bool Has(int character) => Assets.Now<Face>(path)?.Find(character) > 0;

        public void AddTo(ImFontAtlasPtr sheet, float size, bool merges)
        {
            if (_file == null)
            {
                var bytes = Session.Current.Assets.ReadBytes(path);
                _file = NativeMemory.Alloc((nuint)(_length = bytes.Length));
                bytes.CopyTo(new Span<byte>(_file, _length));
            }
            // ImGui reads the ranges as long as the texture exists.
            NativeMemory.Free(_ranges);
            // Pairs of first and last character, ended by 0: A and B give 65, 65, 66, 66, 0.
            _ranges = (ushort*)NativeMemory.Alloc((nuint)(Characters.Count * 2 + 1), sizeof(ushort));
            var end = _ranges;
            foreach (var character in Characters)
                (*end++, *end++) = (character, character);
            *end = 0;

            ImFontConfigPtr config = ImGuiNative.ImFontConfig_ImFontConfig();
            // Otherwise ImGui would free _file, which is used again for the next texture.
            config.FontDataOwnedByAtlas = false;
            config.MergeMode = merges;
            config.OversampleH = 1;
            sheet.AddFontFromMemoryTTF((nint)_file, _length, size, config, (nint)_ranges);
            // ImGui has made its own copy.
            config.Destroy();
        }

        public void Dispose()
        {
            NativeMemory.Free(_file);
            NativeMemory.Free(_ranges);
        }
    }
}
