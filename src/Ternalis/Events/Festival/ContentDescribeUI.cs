/*
 * Popup that shows one text until its button closes it. Open passes the text as argument 0, which
 * OnInitialized reads; null gives an empty label.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class ContentDescribeUI : BaseUI
{
    public ContentDescribeUI() => UINode = EUINode.UIPopup;

    public static ContentDescribeUI Open(string text) => Show<ContentDescribeUI>([text]); // a translated text, not a key

    public override void OnInitialized()
    {
        Get<Label>("Describe").Text = GetArg<string>(0) ?? "";
        Get<Button>("BtnClose").AddClick(CloseSelf);
    }
}
