using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Hosts;

public sealed class DesktopTests : IDisposable
{
    private readonly TestFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void The_window_shows_the_game_takes_taps_and_closes()
    {
        var taps = 0;
        var size = Vector2.Zero;
        var quits = 0;
        Run(async () =>
        {
            App.Quitting += () => quits++;
            var button = new Button("button") { Size = new Vector2(300) };
            button.Clicked += () => taps++;
            Pilot.Resize(300, 600);
            await Wait.Until(() => View.WindowSize.X == 300);
            await Pilot.Tap(button);
            size = new Vector2(View.Width, View.Height);
        });

        Assert.Equal((1, 1, new Vector2(300, 600)), (taps, quits, size));
    }

    [Fact]
    public void A_game_that_starts_unseen_is_drawn_when_it_appears()
    {
        DrawMeter.Calls = -1;
        var (before, after) = (0, 0);
        var isOnMainThread = true;
        Run(async () =>
        {
            for (var i = 0; i < 20; i++)
            {
                await Wait.Frame();
                isOnMainThread &= App.IsMainThread;
            }
            before = DrawMeter.Calls;
            App.Appear();
            await Wait.Frame();
            await Wait.Frame();
            after = DrawMeter.Calls;
        }, startsUnseen: true);

        Assert.Equal((-1, 0, true), (before, after, isOnMainThread));
    }

    [Fact]
    public void The_machine_tells_of_screen_and_graphics_and_stays_awake()
    {
        var screen = new ScreenMode();
        Run(async () =>
        {
            _ = new Picture("something") { Panel = "plain", Size = new Vector2(100) };
            await Wait.Frame();
            await Wait.FrameEnd();
            screen = Machine.Screen;
            Assert.Contains(Machine.ScreenModes, mode => (mode.Width, mode.Height) == (screen.Width, screen.Height));
            Assert.True(Machine.Graphics is { Name.Length: > 0, TextureSize: >= 1024, RenderTargets: > 0 });
            Assert.Contains(Census.Take(LoadedKind.Texture), item => item.Type == "RenderTarget" && item.Bytes > 0);
            View.KeepsAwake = true;
            Assert.True(View.KeepsAwake);
            View.KeepsAwake = false;
        });
        Assert.True(screen.Width > 0);
    }

    [Fact]
    public void A_still_picture_is_not_drawn_again_until_it_changes()
    {
        Run(async () =>
        {
            var picture = new Picture("something") { Panel = "plain", Size = new Vector2(100) };
            while (await IsDrawn()) { }
            picture.Size = new Vector2(200);
            Assert.True(await IsDrawn());
            while (await IsDrawn()) { }
            picture.Look = Look.Flash;
            for (var i = 0; i < 10; i++)
                Assert.True(await IsDrawn());
        });
    }

    [Fact]
    public void Debug_windows_lie_on_top_of_everything()
    {
        var colors = new List<uint>();
        Run(async () =>
        {
            _ = new Picture("all") { Panel = "plain", Size = new Vector2(1080, 1920) };
            var place = new Area(100, 100, 200, 200);
            DebugGui.Draw += () =>
            {
                DebugGui.Begin("top", ref place, 0);
                DebugGui.End();
            };
            await Wait.Frame();
            await Wait.FrameEnd();
            var file = _folder["shot.png"];
            Assert.True(Pilot.Shot(file));
            using var picture = PicturePixels.Decode(File.ReadAllBytes(file));
            colors.AddRange([picture.Colors[50 * picture.Width + 50], picture.Colors[200 * picture.Width + 200]]);
        });

        Assert.Equal(0xFFFFFFFF, colors[0]);
        Assert.InRange((int)(colors[1] & 255), 10, 60);
    }

    [Fact]
    public void Large_pictures_are_as_fine_as_the_window_can_show_them()
    {
        const int side = 1080;
        var contrasts = new List<int>();
        Run(async () =>
        {
            var texture = new Texture("stripes", side, side, () => DrawStripes(side));
            _ = new Picture("stripes") { Sprite = new Sprite(texture, new Area(0, 0, side, side), new Vector2(0.5f)), Size = new Vector2(side), LocalScale = new Vector3(8) };
            foreach (var (width, height) in new[] { (540, 960), (567, 1008) })
            {
                Pilot.Resize(width, height);
                await Wait.Until(() => View.WindowSize.X == width);
                await Wait.FrameEnd();
                contrasts.Add(ShootContrast());
            }
        });

        Assert.InRange(contrasts[0], 0, 10);
        Assert.InRange(contrasts[1], 200, 255);
    }

    [Fact]
    public void All_objects_of_one_model_and_material_are_drawn_in_one_call()
    {
        var calls = new List<int>();
        Run(async () =>
        {
            new Node("camera") { Position = new Vector3(0, 0, -50) }.Add(new Camera());
            var model = Assets.Now<Model>("builtin/box");
            // The second picture also triggers the warm-up.
            foreach (var count in new[] { 1, 10, 200 })
            {
                for (var i = 0; i < count; i++)
                    new Node("box") { Position = new Vector3(i % 15 - 7, i / 15 - 7, 0) }.Add(new Figure { Model = model, Tint = new Rgba(1, i / 200f, 0) });
                await Wait.FrameEnd();
                calls.Add(DrawMeter.Calls);
            }
        });

        Assert.NotEqual(0, calls[0]);
        Assert.Equal(calls[0], calls[2]);
    }

    [Fact]
    public void Masks_cut_by_their_shape_also_nested_and_turned_round()
    {
        var seen = new List<string>();
        Run(async () =>
        {
            Pilot.Resize(540, 960);
            await Wait.Until(() => View.WindowSize.X == 540);
            UiRoot.Brightness = 4;
            Picture Plain(string color, float size, UiNode? parent = null) => new("plain", parent) { Panel = "plain", Color = Rgba.Hex(color), Size = new Vector2(size) };
            Plain("#0000FF", 1000);
            var round = new PanelLook { Radius = 400, Top = new Rgba(1, 1, 1), Bottom = new Rgba(1, 1, 1) };
            var outer = new Disc(round) { Size = new Vector2(800), IsMask = true, Color = default };
            var inner = Plain("#00000000", 400, outer);
            inner.IsMask = true;
            Plain("#FF0000", 1000, inner);
            Plain("#404040", 100, inner).Look = Look.Bright;
            Plain("#00FF00", 1000, outer).IsOutside = true;
            await Wait.Frame();
            await Wait.FrameEnd();
            Assert.True(Pilot.Shot(_folder["masks.png"]));
            using var picture = PicturePixels.Decode(File.ReadAllBytes(_folder["masks.png"]));
            // From the middle to the right: inside both masks, inside the outer one, outside both; then the corner of the outer rectangle.
            foreach (var (x, y) in new[] { (0, 0), (80, 0), (150, 0), (230, 0), (190, 190) })
                seen.Add($"{picture.Colors[(480 + y) * 540 + 270 + x] & 0xFFFFFF:X6}");
        });

        Assert.Equal(["FFFFFF", "0000FF", "FF0000", "00FF00", "00FF00"], seen);
    }

    [Fact]
    public void In_a_wide_window_the_room_and_its_veils_go_on_beside_the_view()
    {
        var seen = new List<char>();
        Run(async () =>
        {
            Pilot.Resize(1200, 600);
            await Wait.Until(() => View.WindowSize.X == 1200);
            new Node("camera") { Position = new Vector3(0, 0, -10) }.Add(new Camera { IsFlat = true, Background = Rgba.Hex("#FF0000") });
            var wall = new Node("wall") { LocalScale = new Vector3(40, 5, 1) };
            wall.Add(new Figure { Model = Assets.Now<Model>("builtin/box"), Tint = Rgba.Hex("#00FF00"), Shading = Shading.Flat });
            await Look();
            var veil = new Picture("veil") { Panel = "plain", Color = Rgba.Hex("#0000FF"), Size = new Vector2(1200, 2000) };
            await Look();
            veil.Opacity = 0;
            await Look();
        });

        // From the far left: on the wall, and above it.
        Assert.Equal("GRBBGR", string.Concat(seen));

        async Task Look()
        {
            await Wait.Frame();
            await Wait.FrameEnd();
            Assert.True(Pilot.Shot(_folder["wide.png"], hasSides: true));
            using var picture = PicturePixels.Decode(File.ReadAllBytes(_folder["wide.png"]));
            foreach (var y in new[] { 300, 40 })
            {
                var color = picture.Colors[y * 1200 + 100];
                seen.Add("RGB"[Enumerable.Range(0, 3).MaxBy(part => color >> 8 * part & 255)]);
            }
        }
    }

    [Theory]
    [InlineData(QualityLevel.Low)]
    [InlineData(QualityLevel.High)]
    public void Effects_get_the_picture_of_a_camera_and_what_others_see(QualityLevel quality)
    {
        _folder.Write("shaders/ground.frag", """
            uniform sampler2D shapes;
            uniform vec4 ground;

            void main()
            {
            #if PASS == 0
                vec4 own = texture(picture, spot);
                result = mix(ground, vec4(own.rgb * own.a, 1), texture(shapes, spot).a);
            #else
                result = vec4(texture(picture, spot).bgr, 1);
            #endif
            }
            """);
        _folder.Write("shaders/broken.frag", "void main() { nonsense; }");
        var seen = new List<string>();
        Run(async () =>
        {
            Pilot.Resize(540, 960);
            await Wait.Until(() => View.WindowSize.X == 540);
            Quality.Level = quality;
            var camera = new Node("camera") { Position = new Vector3(0, 0, -10) };
            camera.Add(new Camera { IsFlat = true, HalfHeight = 4.8f, Background = Rgba.Hex("#FFFFFF") });
            var shapes = new Surface(270, 480);
            new Node("shapes", camera).Add(new Camera { IsFlat = true, HalfHeight = 4.8f, Surface = shapes, ShowsShapes = true });
            new Node("box") { LocalScale = new Vector3(2) }.Add(new Figure { Model = Assets.Now<Model>("builtin/box"), Tint = Rgba.Hex("#FF0000"), Shading = Shading.Flat });
            new Node("line").Add(new Line { Points = [new Vector3(-5, 3, 0), new Vector3(0, 3, 0), new Vector3(5, 3, 0)], Width = 0.5f, Color = Rgba.Hex("#00FF00") });
            _ = new Picture("small") { Sprite = shapes.Sprite, Size = new Vector2(216, 384), Spot = new Vector2(0, -700) };
            camera.Add(new Ground(shapes));
            await Wait.Frame();
            await Wait.FrameEnd();
            Assert.True(Pilot.Shot(_folder["effects.png"]));
            using var picture = PicturePixels.Decode(File.ReadAllBytes(_folder["effects.png"]));
            // The box, its surroundings, the line, and the small picture of the shapes.
            foreach (var (x, y) in new[] { (270, 480), (270, 650), (270, 180), (270, 830) })
                seen.Add($"{picture.Colors[y * 540 + x] & 0xFFFFFF:X6}");
        });

        // The second pass has swapped red and blue; blue comes first here.
        Assert.Equal(["FF0000", "0000FF", "00FF00", "FFFFFF"], seen);
    }

    [Fact]
    public void Without_a_graphics_card_a_toy_stays_smooth_while_the_one_beside_it_moves()
    {
        var shots = new List<uint[]>();
        Run(async () =>
        {
            Pilot.Resize(270, 480);
            await Wait.Until(() => View.WindowSize.X == 270);
            Quality.Level = QualityLevel.Low;
            new Node("camera") { Position = new Vector3(0, 0, -10) }.Add(new Camera { IsFlat = true, HalfHeight = 4.8f, Background = Rgba.Hex("#FFFFFF") });
            ShowBox(-0.7f);
            var other = ShowBox(0.7f);
            // Refining pauses after long frames.
            for (var still = 0; still < 30; still++)
                still = await IsDrawn() ? 0 : still;
            Shoot();
            other.Position -= new Vector3(0, 3, 0);
            await Wait.Frame();
            await Wait.FrameEnd();
            Shoot();
        });

        var (left, right) = (Part(0, 135), Part(135, 270));
        Assert.True(left[0].Distinct().Count() > 10);
        Assert.Equal(left[0], left[1]);
        // Nothing remains where the other was.
        Assert.True(right[0].Distinct().Count() > 10);
        Assert.Equal([0xFFFFFFFF], right[1].Distinct());

        static Node ShowBox(float x)
        {
            var box = new Node("box") { Position = new Vector3(x, 0, 0), Angles = new Vector3(0, 0, 20) };
            box.Add(new Figure { Model = Assets.Now<Model>("builtin/box"), Tint = Rgba.Hex("#FF0000"), Shading = Shading.Flat });
            return box;
        }

        void Shoot()
        {
            Assert.True(Pilot.Shot(_folder["toys.png"]));
            using var picture = PicturePixels.Decode(File.ReadAllBytes(_folder["toys.png"]));
            shots.Add([.. picture.Colors]);
        }

        // The middle rows of each picture.
        List<uint[]> Part(int from, int to) => [.. shots.Select(shot => shot.Where((_, place) => place / 270 is > 180 and < 300 && place % 270 >= from && place % 270 < to).ToArray())];
    }

    [Fact]
    public void Without_a_graphics_card_a_toy_that_comes_shades_the_smooth_ground()
    {
        Run(async () =>
        {
            Pilot.Resize(270, 480);
            await Wait.Until(() => View.WindowSize.X == 270);
            Quality.Level = QualityLevel.Low;
            new Node("camera") { Position = new Vector3(0, 10, 0), Angles = new Vector3(90, 0, 0) }.Add(new Camera { IsFlat = true, HalfHeight = 4.8f });
            new Node("ground").Add(new Figure { Model = Assets.Now<Model>("builtin/plane"), CastsShadow = false });
            var toy = new Node("toy") { Position = new Vector3(-50, 3, 0) };
            toy.Add(new Figure { Model = Assets.Now<Model>("builtin/box"), Shading = Shading.Flat });
            for (var still = 0; still < 30; still++)
                still = await IsDrawn() ? 0 : still;
            Assert.Equal(0, ShootContrast());
            toy.Position = new Vector3(0, 3, 0);
            await Wait.Frame();
            await Wait.FrameEnd();
            Assert.InRange(ShootContrast(), 60, 255);
        });
    }

    // Colours the background around the figures.
    private sealed class Ground(Surface shapes) : CameraEffect
    {
        private readonly Filter _filter = Assets.Now<Filter>("shaders/ground")!;
        private readonly Filter _broken = Assets.Now<Filter>("shaders/broken")!;
        private Surface? _between;

        protected override void OnPicture(Surface source, Surface target)
        {
            _between ??= new Surface(source.Width, source.Height);
            _filter.Set("shapes", shapes);
            _filter.Set("ground", Rgba.Hex("#0000FF"));
            _filter.Draw(source, target);
            _filter.Draw(target, _between, pass: 1);
            _broken.Draw(_between, target);
        }
    }

    // A picture with its own panel look.
    private sealed class Disc(PanelLook look) : Picture("disc")
    {
        internal override PanelLook PanelNow => look;
    }

    private static async Task<bool> IsDrawn()
    {
        var before = Clock.DrawnFrames;
        await Wait.FrameEnd();
        return Clock.DrawnFrames > before;
    }

    private int ShootContrast()
    {
        var file = _folder["shot.png"];
        Assert.True(Pilot.Shot(file));
        using var picture = PicturePixels.Decode(File.ReadAllBytes(file));
        var reds = picture.Colors.ToArray().Select(color => (int)(color & 255)).ToList();
        return reds.Max() - reds.Min();
    }

    // Alternating black and white pixels.
    private static Pixels DrawStripes(int side)
    {
        var picture = new Pixels(side, side);
        for (var i = 0; i < picture.Colors.Length; i++)
            picture.Colors[i] = i % 2 == 0 ? 0xFF000000 : 0xFFFFFFFF;
        return picture;
    }

    private void Run(Func<Task> visit, bool startsUnseen = false) =>
        Windowed.Run(new AppOptions { Name = "test", DataFolder = _folder["data"], ContentFolder = _folder.Path, StartsUnseen = startsUnseen }, visit);
}
