/*
 * Provides a simple window that tests open directly or through small subclasses.
 * InitializeComponent fetches the button that OnInitialized connects to CloseSelf, so it has to
 * run first. Diary is static, so subclasses share it and its entries outlive a window.
 */
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

/// <summary>A window with a veil and a close button. It records its method calls.</summary>
internal class PageUI : BaseUI
{
    public const string Path = "ui/ui/pageui.xml";
    public const string Layout = """<ui><panel fill="0" hit="true" tag="veil"/><button name="BtnClose" w="200" h="100"/></ui>""";

    public PageUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public static List<string> Diary { get; } = [];

    public Button BtnClose { get; private set; } = null!;

    /// <summary>
    /// The lookup uses lower case and puts "ui/" before and ".xml" after this, which gives the
    /// value of Path.
    /// </summary>
    public override string UIPath => "Ui/PageUI";

    public override void InitializeComponent() => BtnClose = Get<Button>("BtnClose");

    public override void OnInitialized()
    {
        Diary.Add($"begin {GetArg<string>(0)}");
        BtnClose.AddClick(CloseSelf);
    }

    public override void Refresh() => Diary.Add("refresh");

    public override void OpenLater() => Diary.Add("later");

    public override void Dispose()
    {
        Diary.Add("end");
        base.Dispose();
    }
}
