/*
 * Checks the ways in which game code asks for content: ResLoadHelper and LoadHelper, and the
 * ResourcesModule with its loaders. Start builds a game from a few named files and starts the
 * resources; the test then makes its requests, lets time pass with TestGame.Advance and compares
 * what the callbacks wrote into _calls. Where several requests run together, the texts are sorted
 * first, because the order of their answers isn't promised. A test owns the game it started and
 * disposes of it at its end.
 */
using Diorama;
using Diorama.Content;
using Diorama.Scenes;

namespace Brevonet.Tests.Resources;

public sealed class PackTests
{
    /// <summary>
    /// The two pictures differ in width, 1 for Small and 3 for Wide, so a test can tell by the
    /// width which of two equal names it got.
    /// </summary>
    internal const string Small = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP4z8DwHwAFAAH/VscvDQAAAABJRU5ErkJggg==";
    internal const string Wide = "iVBORw0KGgoAAAANSUhEUgAAAAMAAAACCAYAAACddGYaAAAAEUlEQVR42mP4z8DwH4YZkDkAm34L9Q9fJiIAAAAASUVORK5CYII=";

    private readonly List<string> _calls = [];

    [Fact]
    public void Paths_lead_to_files_by_the_rules_of_their_kind()
    {
        using var game = Start(("prefabs/fx/boom.xml", "<node/>"), ("model/cup.xml", "<node/>"), ("data/layers.bytes", "8,9"), ("data/config/bgconfig.json", "[]"), ("data/config/propsconfig.json", "{}"));

        // The caller leaves out the folder prefabs and the ending, and upper case doesn't matter:
        // Fx/Boom finds prefabs/fx/boom.xml. Models work alike in their own folder.
        ResLoadHelper.LoadPrefab("Fx/Boom", info => _calls.Add($"prefab {info.Instantiate()?.Name}"));
        ResLoadHelper.LoadModelPrefab("Cup", info => _calls.Add($"model {info.Instantiate(false)?.Active}"));
        ResLoadHelper.LoadAsset("data/Layers.bytes", info => _calls.Add($"text {((TextFile?)info.mainObject)?.Text}"));
        // This path is a folder, whose files form one pack. The main object is bgconfig with "[]",
        // while propsconfig is fetched by name.
        ResLoadHelper.LoadAsset("data/config", info => _calls.Add($"table {info.LoadAsset<TextFile>("PropsConfig")?.Text} {((TextFile)info.mainObject!).Text}"));
        Assert.Empty(_calls);
        TestGame.Advance(0.1);

        Assert.Equal(["model False", "prefab boom", "table {} []", "text 8,9"], _calls.Order());
        // The wrong path doesn't throw at the call; it ends up in the returned task.
        Assert.IsType<ArgumentException>(LoadHelper.LoadSpriteForAll("icons/star").Exception?.InnerException); // without its extension
    }

    [Fact]
    public void Every_request_is_answered_with_its_own_arguments()
    {
        using var game = Start(("data/a.txt", "a"));

        foreach (var path in new[] { "data/a.txt", "data/missing", "data/a.txt" })
            ResLoadHelper.LoadAsset(path, info => _calls.Add($"{info.GetArg<string>()} {info.GetArg<int>(1)} {info.isReady}"), path, _calls.Count);
        // A caller that throws must cost only its own answer and one logged error; the request
        // after it is still served.
        ResLoadHelper.LoadAsset("data/a.txt", _ => throw new InvalidOperationException("bad caller"));
        ResLoadHelper.LoadAsset("data/a.txt", _ => _calls.Add("last"));
        TestGame.Advance(0.1);

        Assert.Equal(["data/a.txt 0 True", "data/a.txt 0 True", "data/missing 0 False", "last"], _calls.Order());
        Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void A_loader_tells_how_far_its_request_is()
    {
        using var game = Start(("data/a.txt", "a"));
        var module = GameFrameEntry.GetModule<ResourcesModule>();
        var (found, missing) = (module.LoadAsset("data/a.txt", null), module.LoadAsset("data/missing", null));
        // Right after the calls neither loader has begun, even for the file that exists.
        Assert.Equal((LoadState.State_None, false, true), (found.State, found.isComplete, module.IsBusy));
        TestGame.Advance(0.1);

        Assert.Equal((LoadState.State_Complete, LoadState.State_Error, false), (found.State, missing.State, module.IsBusy));
        // Ids are given out in the order of the calls, also to a request that fails later.
        Assert.True(found.id > 0 && missing.id == found.id + 1);
        Assert.NotNull(module.GetBundleInfo($"data/a.txt{AppSetting.ExtName}"));
    }

    [Fact]
    public void Unloading_a_pack_is_reported_once_to_each_holder_and_keeps_its_assets()
    {
        using var game = Start(("data/a.txt", "a"));
        var module = GameFrameEntry.GetModule<ResourcesModule>();
        ResourcesInfo? held = null;
        for (var i = 0; i < 3; i++)
            ResLoadHelper.LoadAsset("data/a.txt", info => (held = info).onUnloaded = told => _calls.Add($"{told.bundleName} {told.GetArg<int>(0)}"), i);
        TestGame.Advance(0.1);

        module.UnloadUnusedBundle("data/A.txt");
        // The pack is already gone after the call above, so asking again through a holder must not
        // report it a second time.
        module.UnloadUnusedBundle(held);
        Assert.Equal(["data/a.txt.pack 0", "data/a.txt.pack 1", "data/a.txt.pack 2"], _calls.Order());
        // The asset stays usable for those who hold it, though the module no longer knows the
        // pack.
        Assert.Equal(("a", null), (((TextFile)held!.mainObject!).Text, module.GetBundleInfo("data/a.txt.pack")));

        ResLoadHelper.LoadAssetNow("data/a.txt", info => _calls.Add($"{info.isReady}"));
        TestGame.Advance(0.1);
        Assert.Equal("True", _calls[^1]);
    }

    [Fact]
    public void Only_what_is_loaded_answers_within_the_call()
    {
        using var game = Start(("data/a.txt", "a"));
        ResLoadHelper.LoadAssetNow("data/a.txt", _ => _calls.Add("first"));
        Assert.Empty(_calls);
        TestGame.Advance(0.1);

        // The pack is loaded by now, so LoadAssetNow calls back before it returns. LoadAsset below
        // waits for a later update even then.
        ResLoadHelper.LoadAssetNow("data/a.txt", _ => _calls.Add("second"));
        Assert.Equal(["first", "second"], _calls);
        ResLoadHelper.LoadAsset("data/a.txt", _ => _calls.Add("queued"));
        Assert.Equal(2, _calls.Count);
        TestGame.Advance(0.1);
        Assert.Equal(3, _calls.Count);
    }

    [Fact]
    public void Callbacks_get_the_id_that_was_told_before_and_cached_assets_at_once()
    {
        using var game = Start(("prefabs/coin.xml", "<node/>"));
        // The last callback gets the id within the call, before the prefab is there, so a caller
        // can match the later answer to its request.
        LoadHelper.LoadPrefab("Coin", (id, node) => _calls.Add($"{id} {node?.Name}"), id => _calls.Add($"id {id}"));
        Assert.Equal(["id 1"], _calls);
        TestGame.Advance(0.1);
        LoadHelper.LoadPrefab("Coin", (id, node) => _calls.Add($"{id} {node?.Name}"));
        LoadHelper.LoadPrefab("None", (id, node) => _calls.Add($"{id} {node is null}"));
        // The second coin is already loaded and comes at once with id 2, while the missing prefab
        // has to wait and is answered with id 3 and no node.
        Assert.Equal(["id 1", "1 coin", "2 coin"], _calls);
        TestGame.Advance(0.1);

        Assert.Equal("3 True", _calls[^1]);
        // A loaded asset is filed under its pack's name followed directly by the asset's name as
        // it was requested.
        Assert.IsType<Template>(GameFrameEntry.GetModule<AssetbundleModule>().GetLoadedAsset("prefabs/coin.prefab.packCoin"));
        Assert.Contains("prefabs/none.prefab.pack", Assert.Single(game.TakeErrors()));
        // Both requests share one template but get a node each, and these are put into the scene.
        Assert.Equal(2, Stage.Scene.Children.Count(node => node.Name == "coin"));
    }

    [Fact]
    public void Pictures_of_one_name_are_told_apart_by_their_atlas()
    {
        using var game = Start(("uiatlas/main/coin.png", Small), ("uiatlas/shop/coin.png", Wide), ("textures/bg/sea.png", Wide));
        var textures = new[] { LoadHelper.LoadTexture2DForAtlas("Main", "coin"), LoadHelper.LoadTexture2DForAtlas("Shop", "coin"), LoadHelper.LoadTexture2DForAtlas("Shop", "none") };
        var sprite = LoadHelper.LoadSprite("bg/Sea");
        ResLoadHelper.LoadTexture("Bg/Sea", info => _calls.Add($"{info.LoadSprite(0, 0)!.Size.X}"));
        ResLoadHelper.LoadAsset("UIAtlas/Shop.spriteatlas", info => _calls.Add($"{info.LoadTextureForAtlas("coin")!.Width} {info.LoadTextureForAtlas("none") is null}"));
        TestGame.Advance(0.2);

        // The same name gives width 1 from Main and 3 from Shop. A picture that the atlas doesn't
        // have ends as null and not as an exception.
        Assert.Equal([1, 3, null], textures.Select(texture => texture.Result?.Width));
        Assert.Equal(3, sprite.Result!.Size.X);
        Assert.Equal(["3", "3 True"], _calls.Order());
    }

    [Fact]
    public void A_packaged_list_names_the_files()
    {
        // With this list the pack shop/icons.pack is read from x1/a7.txt, a name that the path
        // alone wouldn't give. The last line has only two parts and must do no harm.
        using var game = Start(("abfiles.txt", "12|dev\nshop/icons.pack|x1/a7.txt|ff00|3\nskipped|line\n"), ("x1/a7.txt", "seven"));
        ResLoadHelper.LoadAsset("Shop/Icons", info => _calls.Add(((TextFile)info.mainObject!).Text));
        TestGame.Advance(0.1);

        Assert.True(App.AdvanceUntil(() => _calls.Count > 0));
        Assert.Equal(["seven"], _calls);
    }

    /// <summary>
    /// The resources are started only once the game with its files exists. The caller has to
    /// dispose of the result.
    /// </summary>
    private static TestGame Start(params (string, string)[] content)
    {
        var game = new TestGame(content);
        TestGame.StartResources();
        return game;
    }
}
