/*
 * Checks how AssetBundleManager and the modules on top of it load, count, keep and unload packs.
 * The simple tests use the three text files given to TestGame, whose pack names Name builds, and
 * set a manifest when packs depend on each other. Others write pack files themselves, with Archive
 * for zipped ones, and put a store in front of them that maps pack names to files, mostly through
 * UseStore. Loading needs time to pass, so tests wait with App.AdvanceUntil or TestGame.Advance.
 * The manager is static, so each test relies on the constructor and Dispose to begin and end its
 * game.
 */
using System.IO.Compression;
using System.Text;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet.Tests.Resources;

public sealed class BundleManagerTests : IDisposable
{
    private readonly TestGame _game = new(("data/a.txt", "a"), ("data/b.txt", "b"), ("data/x.txt", "x"));

    public BundleManagerTests()
    {
        TestGame.StartResources();
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_pack_stays_a_minute_of_game_time_after_its_last_user()
    {
        Load("data/a.txt");
        AssetBundleManager.UnloadAssetBundle(Name("data/a.txt"));
        TestGame.Advance(40, 0.05);
        // This use begins 40 seconds after the last one ended and has to call off the unloading.
        // The next 40 seconds bring the total to 80, so a countdown that went on would have
        // removed the pack by the check.
        Load("data/a.txt");
        TestGame.Advance(40, 0.05);
        Assert.NotNull(Find("data/a.txt"));

        AssetBundleManager.UnloadAssetBundle(Name("data/a.txt"));
        // With the scale at 0 no game time passes, so 80 seconds of steps must not use up the
        // minute.
        Clock.Scale = 0;
        TestGame.Advance(80, 0.05);
        Assert.NotNull(Find("data/a.txt"));
        Clock.Scale = 1;
        TestGame.Advance(61, 0.05);
        Assert.Null(Find("data/a.txt"));
    }

    /// <summary>
    /// The pack is either already open when it is requested or still has to be read.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Packs_requested_before_all_are_unloaded_still_arrive(bool isOpen)
    {
        if (isOpen)
            Load("data/a.txt");
        var loading = AssetBundleManager.LoadAssetAsync<TextFile>(Name("data/a.txt"), "a");
        var asset = GameFrameEntry.GetModule<AssetbundleModule>().LoadAsset<TextFile>("data/a.txt", "a");
        // Both requests, one through the manager and one through the module, are still open here.
        // Unloading all packs must not leave them without an answer or without their asset.
        GameFrameEntry.GetModule<ResourcesModule>().UnloadAllAssetBundle();

        Assert.True(App.AdvanceUntil(() => loading.IsDone() && asset.IsCompleted));
        Assert.Equal(("a", "a"), (loading.GetAsset<TextFile>()?.Text, asset.Result?.Text));
    }

    [Fact]
    public void A_pack_brings_those_that_it_needs()
    {
        // The raw string starts with two dollar signs, so single braces belong to the JSON and
        // double ones hold a value.
        AssetBundleManager.AssetBundleManifestObject = AssetBundleManifest.Read($$"""{"{{Name("data/a.txt")}}": ["{{Name("data/x.txt")}}"], "{{Name("data/b.txt")}}": ["{{Name("data/x.txt")}}", "missing"]}""");
        AssetBundleManager.LoadAssetBundle(Name("data/a.txt"));
        AssetBundleManager.LoadAssetBundle(Name("data/b.txt"));
        TestGame.Advance(0.2);

        // Nobody asked for x itself; a and b each count as one user of it.
        Assert.Equal(2, Find("data/x.txt")!.m_ReferencedCount);
        // The file of b exists, but one of its needs is missing, so it isn't handed out and the
        // last argument tells why.
        Assert.Null(AssetBundleManager.GetLoadedAssetBundle(Name("data/b.txt"), out _, out var lacksDependency));
        Assert.True(lacksDependency);
        var report = DebugReport.Deserialize(DebugReport.Serialize(AssetBundleManager.GetDebugReport()))!;
        // The needs of b are reported in the manifest's order: x is fine with 0, the missing one
        // has failed. The report goes through Serialize and Deserialize first, so this also covers
        // its transport.
        Assert.Equal([0, (int)ProviderBase.EStatus.Fail], report.ProviderInfos.Single(pack => pack.BundleName == Name("data/b.txt")).DependBundleInfos.Select(pack => pack.Status));
    }

    [Fact]
    public void Every_user_counts_also_while_the_pack_is_on_its_way()
    {
        AssetBundleManager.AssetBundleManifestObject = AssetBundleManifest.Read($$"""{"{{Name("data/a.txt")}}": ["{{Name("data/x.txt")}}"]}""");
        AssetBundleManager.LoadAssetBundle(Name("data/a.txt"));
        // The second request comes before the first is done. It has to be added to the count of a
        // and passed on to x, which gives 2 for both.
        AssetBundleManager.LoadAssetBundle(Name("data/a.txt"));
        TestGame.Advance(0.2);
        Assert.Equal((2, 2), (Find("data/a.txt")!.m_ReferencedCount, Find("data/x.txt")!.m_ReferencedCount));

        // The last use keeps the pack, and reloads it after a forced unload.
        AssetBundleManager.UnloadAssetBundle(Name("data/a.txt"));
        // Only x is thrown out, but a can't do without it and is no longer found either.
        AssetBundleManager.UnloadAssetBundleNow(Name("data/x.txt"));
        Assert.Null(Find("data/a.txt"));
        Load("data/a.txt");
        // 70 seconds are more than the minute for which an unused pack stays, so a is found
        // afterwards only if it still counts as used.
        TestGame.Advance(70, 0.05);
        Assert.NotNull(Find("data/a.txt"));
    }

    [Fact]
    public void Requests_for_a_missing_pack_get_an_answer()
    {
        // The pack itself exists and only its need is missing, yet the request for the asset and
        // the one for the pack both have to end, with null, instead of waiting for ever.
        AssetBundleManager.AssetBundleManifestObject = AssetBundleManifest.Read($$"""{"{{Name("data/b.txt")}}": ["missing.pack"]}""");
        var asset = AssetBundleManager.LoadAssetAsync<TextFile>(Name("data/b.txt"), "b");
        var pack = AssetBundleManager.LoadAssetBundleAsync(Name("data/b.txt"));

        Assert.True(App.AdvanceUntil(() => asset.IsDone() && pack.IsDone()));
        Assert.Equal((null, null), (asset.GetAsset<TextFile>(), pack.GetAssetBundle()));
        // Two errors are expected, and each has to name the pack that is missing rather than the
        // one that was requested.
        Assert.Equal([true, true], _game.TakeErrors().Select(error => error.Contains("missing.pack")));
    }

    [Fact]
    public void Packs_find_in_each_other_what_their_layouts_name()
    {
        // The scene's node names its source without an ending, and the part lies in a pack of its
        // own. It is found because the manifest brings that pack along with the scene.
        UseStore(("scene/far.scene.pack", """<node name="root"><node name="Part" src="ui/parts/sign"/></node>"""u8.ToArray()), ("ui/parts/sign.prefab.pack", """<node name="Sign"/>"""u8.ToArray()));
        AssetBundleManager.AssetBundleManifestObject = AssetBundleManifest.Read("""{"scene/far.scene.pack": ["ui/parts/sign.prefab.pack"]}""");

        var progress = new List<float>();
        var opening = GameFrameEntry.GetModule<AssetbundleModule>().LoadScene("Far", cbProgress: progress.Add);
        Assert.True(App.AdvanceUntil(() => opening.IsCompleted));
        Assert.Equal("far", Stage.SceneName, ignoreCase: true);
        Assert.NotNull(Stage.Find("Part"));
        // Comparing the list with its sorted self shows that progress never goes back; the next
        // checks want a step in between and 1 at the end.
        Assert.Equal(progress.Order(), progress);
        Assert.Contains(progress, static part => part is > 0 and < 1);
        Assert.Equal(1, progress[^1]);
    }

    [Fact]
    public void Windows_get_their_pictures_from_an_atlas_that_arrives_later()
    {
        var picture = Convert.FromBase64String(PackTests.Wide);
        UseStore(("ui/shop.prefab.pack", """<ui><image name="Coin" sprite="far/coin"/></ui>"""u8.ToArray()));
        Stage.Lasting.Add(new AtlasLoader());
        AtlasLoader.IsDisabled = true;
        // A picture that can't be found has a width of 1. The first window has no working loader,
        // the second has one but no atlas in the store, and both must still open.
        Assert.Equal(1, Show().Size.X);
        AtlasLoader.IsDisabled = false;
        Assert.Equal(1, Show().Size.X);

        UseStore(("ui/shop.prefab.pack", """<ui><image name="Coin" sprite="far/coin"/></ui>"""u8.ToArray()), ("uiatlas/far.spriteatlas.pack", Archive(("coin.png", picture))));
        var coin = Show();
        // The same sprite object is asked again and again, so an atlas that arrives late has to
        // fill in the picture the window already holds. Its width of 3 is that of PackTests.Wide.
        Until(() => coin.Size.X == 3);

        static Sprite Show()
        {
            Node? window = null;
            var module = GameFrameEntry.GetModule<ResourcesModule>();
            module.LoadPrefab("UI/Shop", info => window = info.Instantiate());
            // The window has to exist before its pictures can be asked for, so the wait for the
            // module to become idle comes last; before that, time passes for such requests to
            // begin.
            Until(() => window is not null);
            TestGame.Advance(0.1);
            Until(() => !module.IsBusy);
            return window!.Named<Picture>("Coin")!.Sprite!;
        }

        static void Until(Func<bool> done) => Assert.True(App.AdvanceUntil(() =>
        {
            // Updates the modules in each step, so that their queued work goes on while the
            // condition is awaited.
            GameFrameEntry.Update(Clock.Delta, Clock.RealDelta);
            return done();
        }));
    }

    [Fact]
    public void A_pack_that_is_opened_again_is_not_read_again()
    {
        UseStore(("kitchen.pack", Archive(("cup.txt", "cup"))));
        TextFile? cup = null;
        for (var i = 0; i < 3; i++)
        {
            var loading = AssetBundleManager.LoadAssetAsync<TextFile>("kitchen.pack", "cup");
            Assert.True(App.AdvanceUntil(loading.IsDone));
            // The first round stores its asset in cup, and later rounds must return that same
            // object although the pack was thrown out in between.
            Assert.Same(cup ??= loading.GetAsset<TextFile>(), loading.GetAsset<TextFile>());
            AssetBundleManager.UnloadAssetBundleNow("kitchen.pack");
        }

        // An update replaces the file.
        Write("p0", Archive(("cup.txt", "mug of tea")));
        // The store still leads kitchen.pack to p0, and only the file behind it has changed, so
        // the asset kept from before must not be used again.
        var updated = AssetBundleManager.LoadAssetAsync<TextFile>("kitchen.pack", "cup");
        Assert.True(App.AdvanceUntil(updated.IsDone));
        Assert.Equal("mug of tea", updated.GetAsset<TextFile>()?.Text);
    }

    [Theory]
    [InlineData("sd hd", "ui.sd")]
    [InlineData("hd", "ui.hd")]
    [InlineData("", "ui.hd")]
    public void The_first_active_variant_is_used(string active, string expected)
    {
        AssetBundleManager.AssetBundleManifestObject = AssetBundleManifest.Read("""{"ui.hd": [], "ui.sd": [], "other": []}""");
        // The order of the active names decides: with "sd hd" a request for ui.hd leads to ui.sd,
        // because sd stands first. A name without variants, such as other, stays as it is.
        AssetBundleManager.ActiveVariants = [.. active.Split(' ')];
        Assert.Equal(expected, AssetBundleManager.RemapVariantName("ui.hd"));
        Assert.Equal("other", AssetBundleManager.RemapVariantName("other"));
    }

    [Fact]
    public void Enciphered_packs_are_read_with_their_header_or_seed_also_without_an_ending()
    {
        const string seed = "0123456789";
        // An address would end at the "#".
        Write("a#1", XXTEAHelper.Encrypt(Encoding.UTF8.GetBytes("[1]"), seed));
        // The archive begins only after 512 bytes, and it holds two files, so plate has to be
        // chosen by its name.
        Write("a2", [.. new byte[512], .. Archive(("cup.txt", "cup"), ("plate.txt", "plate"))]);
        Write("a3", [.. new byte[512], .. "broken"u8]);
        // The seed is the fourth part of the first line. The lines after it lead a pack name to a
        // file; a9 is never written, which makes missing.pack the failing case.
        var packs = new PlayAssetPackBundleServices($"1|text|x|{seed}\ndata/levels.pack|a#1|0|1\nkitchen.pack|a2|0|1\nmissing.pack|a9|0|1", Path.GetDirectoryName(_game.FileOf("a#1"))!, GPAssetPackType.Ondemand);
        GameFrameEntry.GetModule<ResourcesModule>().bundleServices = packs;

        var levels = AssetBundleManager.LoadAssetAsync<TextFile>("data/levels.pack", "levels");
        var plate = AssetBundleManager.LoadAssetAsync<TextFile>("kitchen.pack", "plate");
        var missing = AssetBundleManager.LoadAssetBundleAsync("missing.pack");
        Assert.True(App.AdvanceUntil(() => levels.IsDone() && plate.IsDone() && missing.IsDone()));

        // The file a#1 holds plain text once deciphered and no archive, so the text itself is the
        // asset.
        Assert.Equal(("[1]", "plate"), (levels.GetAsset<TextFile>()?.Text, plate.GetAsset<TextFile>()?.Text));
        Assert.Null(missing.GetAssetBundle());
        Assert.Contains("missing.pack is not a valid asset bundle.", Assert.Single(_game.TakeErrors()));
    }

    [Theory]
    [InlineData("cup.txt", 3)]
    [InlineData("plate.txt", 2_000_000_000)]
    public void Packs_with_two_files_of_the_same_name_or_a_huge_one_are_reported_as_damaged(string second, int size)
    {
        // Cup.txt and cup.txt differ only in case and count as the same name.
        var pack = Archive(("Cup.txt", "cup"), (second, "cup"));
        // The last directory entry belongs to the second file, and its unpacked size stands at
        // offset 24. In the first case 3 is the true length of "cup" and changes nothing, so the
        // name alone is at fault; in the second the entry claims 2,000,000,000 bytes.
        BitConverter.TryWriteBytes(pack.AsSpan(pack.AsSpan().LastIndexOf("PK\x01\x02"u8) + 24), size); // as the list at the end says
        Write("a1", pack);
        var module = GameFrameEntry.GetModule<ResourcesModule>();
        module.bundleServices = new PlayAssetPackBundleServices("1|text\nkitchen.pack|a1|0|1", Path.GetDirectoryName(_game.FileOf("a1"))!, GPAssetPackType.Ondemand);

        ResourcesInfo? answer = null;
        module.LoadAssetNow("kitchen", info => answer = info);
        // Damage has to reach the caller as an answer that isn't ready, next to the logged error,
        // or this wait would fail.
        Assert.True(App.AdvanceUntil(() => answer is not null));
        Assert.False(answer!.isReady);
        Assert.Contains("kitchen.pack", Assert.Single(_game.TakeErrors()));
    }

    [Fact]
    public void A_pack_can_be_requested_again_after_an_error()
    {
        UseStore(("kitchen.pack", Archive(("cup.txt", "cup"))));
        var module = GameFrameEntry.GetModule<ResourcesModule>();
        var store = module.bundleServices;
        // This store throws when it is asked for the pack. After the proper store is back, the
        // same name is requested again, so the failed attempt must leave nothing behind that
        // blocks it.
        module.bundleServices = new BrokenStore();
        module.LoadAssetNow("kitchen", null);
        TestGame.Advance(0.2);
        Assert.Contains("no list", Assert.Single(_game.TakeErrors()));

        module.bundleServices = store;
        ResourcesInfo? answer = null;
        module.LoadAssetNow("kitchen", info => answer = info);
        Assert.True(App.AdvanceUntil(() => answer is not null));
        Assert.True(answer!.isReady);
    }

    private static string Name(string path) => path + AppSetting.ExtName;

    /// <summary>
    /// Gives null for a pack that isn't loaded, but also for one that lacks something it needs.
    /// </summary>
    private static LoadedAssetBundle? Find(string path) => AssetBundleManager.GetLoadedAssetBundle(Name(path), out _, out _);

    /// <summary>
    /// Adds one use to the pack, which a test has to give back with UnloadAssetBundle if the pack
    /// is to go.
    /// </summary>
    private static void Load(string path)
    {
        var loading = AssetBundleManager.LoadAssetBundleAsync(Name(path));
        Assert.True(App.AdvanceUntil(loading.IsDone));
    }

    private static byte[] Archive(params (string Name, string Text)[] files) => Archive([.. files.Select(static file => (file.Name, Encoding.UTF8.GetBytes(file.Text)))]);

    private static byte[] Archive(params (string Name, byte[] Data)[] files)
    {
        var result = new MemoryStream();
        // The directory at the end of a zip is written when the archive is disposed, so this block
        // has to close before the bytes are taken.
        using (var archive = new ZipArchive(result, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (name, data) in files)
            {
                // A new archive allows one open entry at a time; the using closes each before the
                // next is created.
                using var entry = archive.CreateEntry(name).Open();
                entry.Write(data);
            }
        return result.ToArray();
    }

    /// <summary>
    /// Writes the packs as p0, p1 and so on, and lists them under their names. A second call starts
    /// at p0 again and overwrites the earlier files, and the new store knows only the packs of that
    /// call.
    /// </summary>
    private void UseStore(params (string Name, byte[] File)[] packs)
    {
        for (var i = 0; i < packs.Length; i++)
            Write($"p{i}", packs[i].File);
        var list = string.Concat(packs.Select(static (pack, i) => $"\n{pack.Name}|p{i}|0|1"));
        GameFrameEntry.GetModule<ResourcesModule>().bundleServices = new PlayAssetPackBundleServices("1|text" + list, Path.GetDirectoryName(_game.FileOf("p0"))!, GPAssetPackType.Ondemand);
    }

    private void Write(string name, byte[] data)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(_game.FileOf(name))!);
        File.WriteAllBytes(_game.FileOf(name), data);
    }

    private sealed class BrokenStore : IBundleServices
    {
        public bool CheckContentIntegrity(string name) => true;

        public BundleAssetInfo GetAssetBundleInfo(string bundleName) => throw new InvalidDataException("no list");

        public RawAssetInfo GetRawAssetInfo(string assetName) => new(assetName, "");

        public bool CheckHaveLocalAsset(string name) => false;
    }
}
