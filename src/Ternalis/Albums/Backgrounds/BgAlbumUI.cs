using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class BgAlbumUI : BaseUI
{
    private readonly List<BgMapItem> _pages = [];

    public override void OnInitialized()
    {
        Get<Button>("CloseBtn").AddClick(CloseSelf);
        BuildPages();
    }

    public override void Dispose()
    {
        _pages.ForEach(page => page.Dispose());
        base.Dispose();
    }

    private void BuildPages()
    {
        var backgrounds = Models.Get<BgModel>();
        foreach (var background in backgrounds.BgList)
        {
            var page = new BgMapItem();
            page.Instantiate(Get("BgMapItem"), Get("Panel"));
            page.Init(background);
            _pages.Add(page);
        }
        var panel = Get<FlipPanel>("TopPanel");
        panel.OnInit([.. _pages.Select(page => page.sceneObject)]);
        panel.OnButtonClick(backgrounds.BgList.FindIndex(item => item.id == backgrounds.ID));
    }
}
