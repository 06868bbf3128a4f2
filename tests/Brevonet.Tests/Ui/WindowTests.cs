using Diorama.Tools;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class WindowTests
{
    private const string Layout = """
        <ui>
          <panel fill="0" hit="true" tag="veil"/>
          <button name="BtnClose" w="200" h="100"/>
        </ui>
        """;



    [Fact]
    public void A_window_opens_and_closes_in_its_order()
    {
        using var game = Start();
        var window = Windows.Show<PageUI>("first");
        Assert.Same(window, Windows.Show<PageUI>("second"));
        TestGame.Advance(1);
        Assert.Equal(["bind", "init first", "refresh", "later", "OpenUI"], Take(window));

        Pilot.Tap(window.Get<Button>("BtnClose"));
        TestGame.Advance(0.1);
        Assert.Null(Windows.GetUI<PageUI>());
        TestGame.Advance(0.5);
        Assert.Equal(["GF_CloseBefore", "dispose", "CloseUI"], Take(window));
    }

    private static UIModule Windows => GameFrameEntry.GetModule<UIModule>();

    private List<string> Take(PageUI window)
    {
        List<string> taken = [.. window.Steps];
        window.Steps.Clear();
        return taken;
    }

    private TestGame Start()
    {
        var game = new TestGame(("ui/ui/pageui.xml", Layout));
        GameFrameEntry.GetModule<VersionMondule>();
        GameFrameEntry.GetModule<AssetbundleModule>();
        GameFrameEntry.GetModule<ResourcesModule>();
        GameFrameEntry.GetModule<UIModule>();
        TestGame.StartModules();
        foreach (var message in new[] { "OpenUI", "CloseUI", "GF_CloseBefore" })
            MsgDispatcher.AddEventListener(message, args => ((PageUI)args[0]).Steps.Add(message));
        return game;
    }

    private sealed class PageUI : BaseUI
    {
        public PageUI() => (OpenAnim, CloseAnim) = (EUIAnim.ScaleIn, EUIAnim.ScaleOut);

        public List<string> Steps { get; } = [];

        public override void InitializeComponent() => Steps.Add("bind");

        public override void OnInitialized()
        {
            Steps.Add($"init {GetArg<string>(0)}");
            Get<Button>("BtnClose").AddClick(CloseSelf);
        }

        public override void Refresh() => Steps.Add("refresh");

        public override void OpenLater() => Steps.Add("later");

        public override void Dispose()
        {
            Steps.Add("dispose");
            base.Dispose();
        }
    }
}
