using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>The backgrounds of the board, a page each. The one that the player chooses is there in the next level, which begins at once.</summary>
public sealed class BgAlbumUI : BaseUI
{
    public override void OnInitialized()
    {
        Get<Button>("CloseBtn").AddClick(CloseSelf);
        BuildPages();
    }

    private void BuildPages()
    {
        var pages = new List<UiNode>();
        foreach (var background in Models.Get<BgModel>().BgList)
        {
            var page = new BgMapItem();
            page.Instantiate(Get("BgMapItem"), Get("Panel"));
            page.Init(background);
            pages.Add(page.sceneObject);
        }
        Get<FlipPanel>("TopPanel").OnInit(pages);
    }
}
