using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class ContentDescribeUI : BaseUI
{
    public ContentDescribeUI() => UINode = EUINode.UIPopup;

    /// <param name="text">Translated text, not a key.</param>
    public static ContentDescribeUI Open(string text) => Show<ContentDescribeUI>([text]);

    public override void OnInitialized()
    {
        Get<Label>("Describe").Text = GetArg<string>(0) ?? "";
        Get<Button>("BtnClose").AddClick(CloseSelf);
    }
}
