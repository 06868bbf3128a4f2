using Diorama.Content;
using Testing;

namespace Diorama.Tests.Content;

public sealed class AssetsTests : IDisposable
{
    /// <summary>Two pixels: red, and blue half seen through.</summary>
    private static readonly byte[] Picture = Convert.FromBase64String(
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
        Ask("Texts/B");
        Ask("texts/a");
        Ask("texts/b.txt");
        Assert.Empty(_answers);
        App.Step();
        Assert.Equal(["b", "a", "b"], _answers);

        Assets.Load<TextFile>("texts/a", _ => Ask("texts/a"));
        App.Step();
        Assert.Equal(3, _answers.Count);
        App.Step();
        Assert.Equal(4, _answers.Count);
    }

    [Fact]
    public void What_is_missing_or_damaged_is_null_and_logged_once()
    {
        _folder.Write("models/cut.glb", "glTF");
        _folder.Write("pictures/cut.png", Picture[..40]);
        _folder.Write("pictures/text.jpg", "no picture");
        _folder.Write("texts/a.txt", "");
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
        Assert.Equal([255, 0, 0, 255, 0, 0, 128, 128], page.Bytes.Slice((int)(star.Area.Y * page.Width + star.Area.X) * 4, 8).ToArray());
    }

    /// <summary>Every sprite that is loaded prepares the texture of its whole folder, also while that is on its way to the GPU.</summary>
    [Fact]
    public void What_the_renderer_has_taken_is_not_read_again()
    {
        var reads = 0;
        var texture = new Texture("icons", 1, 1, () =>
        {
            reads++;
            return new Pixels(1, 1);
        });

        texture.Prepare();
        texture.TakeLevels()[0].Dispose();
        texture.Prepare();

        Assert.Equal(1, reads);
    }

    private void Ask(string path) => Assets.Load<TextFile>(path, file => _answers.Add(file?.Text));
}
