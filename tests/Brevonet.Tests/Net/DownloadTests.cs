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
        new Random(1).NextBytes(_file);
        Listen();
    }

    private static DownloadManager Downloads => DownloadManager.Instance;

    private DownloadCheck Check => new(_file.Length, Convert.ToHexString(MD5.HashData(_file)));

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_download_goes_on_where_it_broke_off(bool knowsRanges)
    {
        Files.Write(Target, "old");
        using (Serve(_ => new WebReply(200, _file[..9000]) { Length = _file.Length }))
            Download(Check);
        Assert.Equal((9000, "old"), (Files.ReadBytes(Part)!.Length, Files.ReadText(Target)));

        _game.Restart();
        Listen();
        using (Serve(range => knowsRanges && range is not null ? new WebReply(206, _file[int.Parse(range[6..^1])..]) : new WebReply(200, _file)))
            Download(Check);
        Assert.Equal([null, "bytes=9000-"], _ranges);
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
        Assert.Equal((id, -1, -1), (module.DownloadAsset("far", 5), module.DownloadAsset("here", 1), module.DownloadAsset("nowhere", 1)));
        App.AdvanceUntil(() => _heard.Count > 0, 30);
        var pack = GameFrameEntry.GetModule<AssetbundleModule>().LoadAssetInternal<TextFile>("far", "");
        Assert.True(App.AdvanceUntil(() => pack.IsCompleted));
        Assert.Equal(_file, pack.Result?.Bytes);
    }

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
        Assert.Equal((error, "old", keepsPart, -1), (Assert.Single(_heard), Files.ReadText(Target), Files.Exists(Part), Downloads.HaveDownTask(Url)));
    }

    [Fact]
    public void Files_of_any_size_arrive_over_time_and_are_cut_off_after_five_minutes()
    {
        using var serving = Serve(_ => new WebReply(200, _file) { BytesPerFrame = 1000 });
        var id = Downloads.AddDownload(Target, Url);
        App.Advance(1, 0.1);
        Assert.Equal((id, true), (Downloads.HaveDownTask(Url), Downloads.CurrentSpeed is > 7000 and < 12_000));
        App.Advance(300, 100);
        Assert.Equal("Timeout", Assert.Single(_heard));
    }

    private static void Download(DownloadCheck? check)
    {
        Downloads.AddDownload(Target, Url, 0, null, check);
        App.Advance(0.2);
    }

    private void Listen()
    {
        Downloads.DownloadSuccess += (_, args) => _heard.Add($"{args.CurrentLength}");
        Downloads.DownloadFailure += (_, args) => _heard.Add(args.ErrorMessage);
    }

    private IDisposable Serve(Func<string?, WebReply> answer) => Web.Serve("packs.test", request =>
    {
        _ranges.Add(request.Headers.GetValueOrDefault("Range"));
        return Task.FromResult(answer(_ranges[^1]));
    });

    private sealed class Packs(DownloadCheck check) : IBundleServices
    {
        public bool CheckContentIntegrity(string name) => true;

        public BundleAssetInfo GetAssetBundleInfo(string bundleName) => new(bundleName, Target) { RemoteURL = bundleName == "far" ? Url : "", Check = check };

        public RawAssetInfo GetRawAssetInfo(string assetName) => new(assetName, "");

        public bool CheckHaveLocalAsset(string name) => name == "here";
    }
}
