/*
 * Checks how assets are found, layered, loaded and cached. Each test writes small files into its
 * own temporary folder and starts a headless session with it as content; the files come first,
 * then the session. Assets.Now returns a result directly, while Ask uses Assets.Load, whose
 * answers arrive during a later App.Step and are collected in _answers.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Content;

public sealed class AssetsTests : IDisposable
{
    // Two pixels: red, and half transparent blue.
    internal static readonly byte[] Picture = Convert.FromBase64String(
        "iVBORw0KGgoAAAANSUhEUgAAAAIAAAABCAYAAAD0In+KAAAADklEQVR42mP4z8AAQg0AD3oDfmqBMeEAAAAASUVORK5CYII=");

    private readonly TestFolder _folder = new();
    private readonly List<string?> _answers = [];

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void Answers_come_in_the_next_frame_in_order_of_asking()
    {
        _folder.Write("texts/a.txt", "a");
        _folder.Write("texts/b.txt", "b");
        using var session = Headless.Start(contentFolder: _folder.Path);
        // Case does not matter and the extension may be left out, so the first and third requests
        // name the same file and both get "b".
        Ask("Texts/B");
        Ask("texts/a");
        Ask("texts/b.txt");
        Assert.Empty(_answers);
        App.Step();
        Assert.Equal(["b", "a", "b"], _answers);

        // A request made inside an answer waits for the following frame: the first step runs this
        // callback and leaves 3 answers, and the second brings the fourth.
        Assets.Load<TextFile>("texts/a", _ => Ask("texts/a"));
        App.Step();
        Assert.Equal(3, _answers.Count);
        App.Step();
        Assert.Equal(4, _answers.Count);
    }

    [Fact]
    public void Files_of_other_folders_and_of_memory_hide_those_of_the_content()
    {
        _folder.Write("content/texts/a.txt", "content");
        _folder.Write("content/texts/b.txt", "content");
        _folder.Write("pack/A.txt", "pack");
        _folder.Write("pack/c.txt", "pack");
        using var session = Headless.Start(contentFolder: _folder["content"]);
        // Loads the file before anything is laid over it, so a remembered result would show up
        // below as a wrong text.
        Assert.Equal("content", Assets.Now<TextFile>("texts/a")!.Text);

        // The folder is mounted as "texts", so its A.txt stands for texts/a. The files in memory
        // are added last and win over the pack for texts/c.
        using (Assets.AddFolder(_folder["pack"], "texts"))
        using (Assets.AddFiles(new Dictionary<string, Func<byte[]>> { ["Texts/C.txt"] = () => "memory"u8.ToArray(), ["pictures/dot.png"] = () => Picture }))
        {
            Assert.Equal(["pack", "content", "memory"], new[] { "texts/a", "texts/b", "texts/c" }.Select(path => Assets.Now<TextFile>(path)!.Text));
            // A path that several sources offer is listed once, in lower case.
            Assert.Equal(["texts/a.txt", "texts/b.txt", "texts/c.txt"], Assets.List("texts"));
            Assert.Equal(new Vector2(2, 1), Assets.Now<Sprite>("pictures/dot")!.Size);
        }

        // Both sources are gone after the using block, so the content's own text must come back
        // and texts/c must no longer exist.
        Assert.Equal("content", Assets.Now<TextFile>("texts/a")!.Text);
        Assert.False(Assets.Exists("texts/c"));
    }

    [Fact]
    public void Enciphered_files_are_read_by_the_game_pictures_too()
    {
        // Inverts every bit, so applying it twice gives the first bytes back: once when writing
        // the file and once when the game reads it.
        static byte[] Turn(byte[] bytes) => [.. bytes.Select(value => (byte)~value)];
        _folder.Write("far/1", Turn(Picture));
        // The 512 bytes in front are no part of the text; the reader below cuts them off with
        // [512..].
        _folder.Write("far/2", [.. new byte[512], .. "text"u8]);
        _folder.Write("plain.txt", "text");
        using var session = Headless.Start(contentFolder: _folder.Path);
        Assets.AddFiles(new Dictionary<string, Func<byte[]>>
        {
            ["secret/dot.png"] = () => Turn(File.ReadAllBytes(_folder["far/1"])),
            ["secret/a.txt"] = () => File.ReadAllBytes(_folder["far/2"])[512..],
        });

        Assert.Equal(["text", "text"], new[] { "secret/a", "plain" }.Select(path => Assets.Now<TextFile>(path)!.Text));
        using var pixels = Assets.Now<Texture>("secret/dot")!.ReadPixels();
        Assert.Equal(0xFF0000FF, pixels.Colors[0]);
    }

    [Fact]
    public void An_atlas_that_the_content_lacks_may_be_brought_later()
    {
        _folder.Write("elsewhere/heart.png", Picture);
        _folder.Write("ui/window.xml", """<ui><image name="Heart" sprite="icons/heart"/><image name="Star" sprite="icons/star"/></ui>""");
        using var session = Headless.Start(contentFolder: _folder.Path);
        var tags = new List<string>();
        Action<Atlas?>? bring = null;
        Assets.AtlasRequested += (tag, take) =>
        {
            tags.Add(tag);
            bring = take;
        };
        var window = Assets.Now<Template>("ui/window")!.Create();
        App.Advance(0.1);
        // Two pictures need the same atlas, but it is requested only once.
        Assert.Equal(["icons"], tags);
        var heart = window.Named<Picture>("Heart")!;
        Assert.Equal(1, heart.Sprite!.Size.X);

        // An atlas that failed is requested again by the next window.
        bring!(null);
        Assets.Now<Template>("ui/window")!.Create();
        App.Advance(0.1);
        Assert.Equal(["icons", "icons"], tags);
        bring!(Assets.Now<Atlas>("elsewhere"));

        // The first window was made before the failed attempt, and still gets its sprite when the
        // atlas finally comes.
        Assert.Equal(2, heart.Sprite.Size.X);
        Assert.Equal(2, ((Picture)Assets.Now<Template>("ui/window")!.Create().Named<Picture>("Heart")!).Sprite!.Size.X);
    }

    [Fact]
    public void Missing_and_damaged_assets_are_null_and_logged_once()
    {
        _folder.Write("models/cut.glb", "glTF");
        _folder.Write("pictures/cut.png", Picture[..40]);
        _folder.Write("pictures/text.jpg", "no picture");
        _folder.Write("texts/a.txt", "");
        // Together with a.txt this makes texts/a ambiguous, so a request without an extension has
        // no single match and yields null.
        _folder.Write("texts/a.csv", "");
        using var session = Headless.Start(contentFolder: _folder.Path);

        for (var i = 0; i < 2; i++)
        {
            Assert.Null(Assets.Now<Model>("models/cut"));
            Assert.Null(Assets.Now<Texture>("pictures/cut"));
            Assert.Null(Assets.Now<Texture>("pictures/text"));
            Assert.Null(Assets.Now<TextFile>("texts/a"));
            Assert.Null(Assets.Now<Atlas>("nowhere"));
        }

        App.Step();
        var errors = session.TakeErrors();
        // Ten failed requests give five errors, so the second round must remember the failures of
        // the first.
        Assert.Equal(5, errors.Count);
        Assert.All(["models/cut.glb", "pictures/cut.png", "pictures/text.jpg", "texts/a", "nowhere"],
            path => Assert.Single(errors, error => error.Contains(path)));
    }

    [Fact]
    public void Pictures_of_a_folder_share_one_texture()
    {
        _folder.Write("icons/heart.png", Picture);
        _folder.Write("icons/star.png", Picture);
        using var session = Headless.Start(contentFolder: _folder.Path);

        var heart = Assets.Now<Sprite>("icons/heart")!;
        var star = Assets.Now<Atlas>("icons")!.Get("star")!;
        Assert.Same(heart.Texture, star.Texture);
        Assert.NotEqual(heart.Area, star.Area);
        Assert.Equal((2, 1), (star.Size.X, star.Size.Y));

        using var page = star.Texture.TakeLevels()[0];
        // Finds the star's first pixel at (Y * width + X) * 4 bytes and reads two pixels. The blue
        // one arrives as 0, 0, 128, 128 because its colour is multiplied by its opacity: 255 * 128
        // / 255 = 128.
        Assert.Equal([255, 0, 0, 255, 0, 0, 128, 128], page.Bytes.Slice((int)(star.Area.Y * page.Width + star.Area.X) * 4, 8).ToArray());
    }

    // Every loaded sprite prepares the texture of its whole folder, even while that is being uploaded to the GPU.
    [Fact]
    public void Textures_on_the_GPU_are_not_read_again()
    {
        var reads = 0;
        var texture = new Texture("icons", 1, 1, () =>
        {
            reads++;
            return new Pixels(1, 1);
        });

        texture.Prepare();
        // Takes the pixels out of the texture, so the next Prepare finds none waiting and could be
        // tempted to read again.
        texture.TakeLevels()[0].Dispose();
        texture.Prepare();

        Assert.Equal(1, reads);
    }

    /// <summary>
    /// A file that could not be loaded is noted as null, so it still counts as an answer.
    /// </summary>
    private void Ask(string path) => Assets.Load<TextFile>(path, file => _answers.Add(file?.Text));
}
