/*
 * Checks DownloadManager against a served address: what ends up in the target file, what is left
 * of the partial one and what the listeners hear. Serve answers the requests and notes their Range
 * headers, Listen collects sizes and errors in _heard, and Download starts a task and lets it run
 * for a moment. Data are written to Part first and take the place of Target only when they are
 * complete and pass the check. Time passes only through App.Advance.
 */
using System.Security.Cryptography;
using Diorama;
using Diorama.Content;
using Diorama.Net;
using Diorama.Storage;

namespace Brevonet.Tests.Net;

public sealed class DownloadTests : IDisposable
{
    private const string Url = "http://packs.test/pack";
    private const string Target = "packs/a.bin";
    private const string Part = Target + ".download";

    private readonly TestGame _game = new();
    private readonly byte[] _file = new byte[20_000];
    private readonly List<string> _heard = [];
    private readonly List<string?> _ranges = [];

    public DownloadTests()
    {
        // The fixed seed gives the same bytes in every run.
        new Random(1).NextBytes(_file);
        Listen();
    }

    private static DownloadManager Downloads => DownloadManager.Instance;

    /// <summary>
    /// The expected length and MD5 of the whole file.
    /// </summary>
    private DownloadCheck Check => new(_file.Length, Convert.ToHexString(MD5.HashData(_file)));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_download_that_broke_off_begins_anew()
    {
        Files.Write(Target, "old");
        // Announces 20000 bytes but sends only 9000, as if the connection had been lost.
        using (Serve(_ => new WebReply(200, _file[..9000]) { Length = _file.Length }))
            Download(Check);
        // The partial file is kept, and the old target is untouched.
        Assert.Equal((9000, "old"), (Files.ReadBytes(Part)!.Length, Files.ReadText(Target)));

        _game.Restart();
        // The listeners are gone after a restart. If the old ones still heard, there would be a
        // third entry below.
        Listen();
        using (Serve(_ => new WebReply(200, _file)))
            Download(Check);
        // Neither request asks for a range, so the 9000 bytes on the disk aren't continued.
        Assert.Equal([null, null], _ranges);
        Assert.Equal(["The connection broke off.", "20000"], _heard);
        Assert.Equal(_file, Files.ReadBytes(Target));
        Assert.False(Files.Exists(Part));
    }

    [Fact]
    public void Packs_are_fetched_from_their_address_unless_they_are_here()
    {
        var module = GameFrameEntry.GetModule<ResourcesModule>();
        module.bundleServices = new Packs(Check);
        using var serving = Serve(_ => new WebReply(200, _file));

        var id = module.DownloadAsset("far", 1);
        // A second request for "far" gets the number of the running task. "here" is on the disk
        // already and "nowhere" has no address, so both give -1.
        Assert.Equal((id, -1, -1), (module.DownloadAsset("far", 5), module.DownloadAsset("here", 1), module.DownloadAsset("nowhere", 1)));
        App.AdvanceUntil(() => _heard.Count > 0, 30);
        var pack = GameFrameEntry.GetModule<AssetbundleModule>().LoadAssetInternal<TextFile>("far", "");
        Assert.True(App.AdvanceUntil(() => pack.IsCompleted));
        Assert.Equal(_file, pack.Result?.Bytes);
    }

    /// <summary>
    /// In the first case the length is right and one byte differs, so only the hash can tell. In
    /// the others the bytes are right and the status alone is the reason to fail.
    /// </summary>
    [Theory]
    [InlineData(200, 1, "The file isn't what it should be.", false)]
    [InlineData(404, 0, "The server answered with status 404.", true)]
    [InlineData(416, 0, "The server answered with status 416.", false)]
    public void A_wrong_file_replaces_nothing(int status, int change, string error, bool keepsPart)
    {
        Files.Write(Target, "old");
        var wrong = _file.ToArray();
        wrong[5] += (byte)change;
        using var serving = Serve(_ => new WebReply(status, wrong));
        Download(Check);
        // -1 means that no task is left for the address.
        Assert.Equal((error, "old", keepsPart, -1), (Assert.Single(_heard), Files.ReadText(Target), Files.Exists(Part), Downloads.HaveDownTask(Url)));
    }

    [Fact]
    public void A_full_disk_ends_a_download_at_once()
    {
        Assert.SkipUnless(File.Exists("/dev/full"), "Only Linux has a file that is always full.");
        Files.Write(Target, "old");
        // The partial file leads to a device on which every write fails for lack of space.
        File.CreateSymbolicLink(Path.GetFullPath(Part, Folders.User), "/dev/full");
        // At 1500 bytes per frame the file would take 14 frames, so the failure comes while data
        // are still arriving, and must be reported just once.
        using var serving = Serve(_ => new WebReply(200, _file) { BytesPerFrame = 1500 });
        Download(Check);
        Assert.StartsWith("No space left", Assert.Single(_heard));
        Assert.Equal(("old", false), (Files.ReadText(Target), Files.Exists(Part)));
    }

    [Fact]
    public void A_finished_file_that_vanishes_ends_its_download()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Windows keeps open files.");
        // Deletes the partial file at each progress report, which Unix allows while it is open.
        // All bytes arrive, but there is nothing to move into place at the end.
        Downloads.DownloadUpdate += (_, _) => File.Delete(Path.GetFullPath(Part, Folders.User));
        using var serving = Serve(_ => new WebReply(200, _file));
        Download(Check);
        Assert.Equal(-1, Downloads.HaveDownTask(Url));
        Assert.Equal("The file can't be put in its place.", Assert.Single(_heard));
        Assert.Single(_game.TakeErrors());
    }

    [Fact]
    public void A_download_has_five_minutes_even_if_data_still_arrive()
    {
        // Read anew for each request, so the change further down applies to the second download.
        var size = 1000;
        using var serving = Serve(_ => new WebReply(200, _file) { BytesPerFrame = size });
        var id = Downloads.AddDownload(Target, Url);
        App.Advance(1, 0.1);
        // 1000 bytes in each frame of 0.1 seconds make about 10,000 per second.
        Assert.Equal((id, true), (Downloads.HaveDownTask(Url), Downloads.CurrentSpeed is > 7000 and < 12_000));
        // Ten more frames complete the file, about 200 seconds later and so still within the five
        // minutes.
        App.Advance(250, 20);
        Assert.Equal("20000", Assert.Single(_heard));

        // At 10 bytes per frame the file can't be finished in time. Nothing is heard after 280
        // seconds, and after 320 the limit of 300 has passed, though data came in all the while.
        size = 10;
        Downloads.AddDownload(Target, Url);
        App.Advance(280, 20);
        Assert.Single(_heard);
        App.Advance(40, 20);
        Assert.Equal("Timeout", _heard[^1]);
    }

    // A listener can restart the download immediately.
    [Fact]
    public void Two_downloads_of_one_file_follow_each_other()
    {
        var retry = -1;
        // Starts the same download again from within the report of its failure. The new task must
        // be the one found under the address, not the failed one.
        Downloads.DownloadFailure += (_, _) => retry = Downloads.AddDownload(Target, Url);
        var isBroken = true;
        using var serving = Serve(_ => new WebReply(isBroken ? 404 : 200, _file) { BytesPerFrame = 5000 });
        Downloads.AddDownload(Target, Url);
        App.AdvanceUntil(() => retry >= 0);
        Assert.Equal(retry, Downloads.HaveDownTask(Url));

        isBroken = false;
        // Three frames bring at most 15,000 of the 20,000 bytes, so the retry is still running
        // when the same file is asked for once more.
        App.Advance(0.06, 0.02);
        Downloads.AddDownload(Target, Url);
        App.AdvanceUntil(() => _heard.Count == 2);
        Assert.Equal(_file, Files.ReadBytes(Target));
        // The entries are the failure, the retry and the last download. The file has to be whole
        // after each success, so the two can't have written into one another.
        App.AdvanceUntil(() => _heard.Count == 3);
        Assert.Equal(_file, Files.ReadBytes(Target));
    }

    private static void Download(DownloadCheck? check)
    {
        // Returns after 0.2 seconds, which is enough for the small answers used with it to arrive
        // or fail.
        Downloads.AddDownload(Target, Url, 0, null, check);
        App.Advance(0.2);
    }

    private void Listen()
    {
        Downloads.DownloadSuccess += (_, args) => _heard.Add($"{args.CurrentLength}");
        Downloads.DownloadFailure += (_, args) => _heard.Add(args.ErrorMessage);
    }

    /// <summary>
    /// Notes the Range header before the answer is made, with null for a request that has none.
    /// </summary>
    private IDisposable Serve(Func<string?, WebReply> answer) => Web.Serve("packs.test", request =>
    {
        _ranges.Add(request.Headers.GetValueOrDefault("Range"));
        return Task.FromResult(answer(_ranges[^1]));
    });

    /// <summary>
    /// Knows three kinds of packs by name: "far" has an address, "here" is on the disk, and any
    /// other has neither.
    /// </summary>
    private sealed class Packs(DownloadCheck check) : IBundleServices
    {
        public bool CheckContentIntegrity(string name) => true;

        public BundleAssetInfo GetAssetBundleInfo(string bundleName) => new(bundleName, Target) { RemoteURL = bundleName == "far" ? Url : "", Check = check };

        public RawAssetInfo GetRawAssetInfo(string assetName) => new(assetName, "");

        public bool CheckHaveLocalAsset(string name) => name == "here";
    }
}
