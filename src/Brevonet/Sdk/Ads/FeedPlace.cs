using Diorama.Ui;

namespace VyrSDK;

/// <summary>The space for an advertisement in a list. The device draws where "PictureRect" and "FooterRect" are.</summary>
internal sealed class FeedPlace
{
    public const int Full = 3; // picture, title and footer

    private readonly UiNode _mask;
    private readonly UiNode? _extra;
    private readonly UiNode? _snow;

    public FeedPlace(UiNode root, bool isWhole)
    {
        (Root, IsWhole) = (root, isWhole);
        (Picture, Footer) = (Get("PictureRect"), Get("FooterRect"));
        _mask = Find("PictureMask") ?? Cover(Picture);
        _extra = isWhole ? Find("afterAd") : Picture.All<Label>(inactive: true).FirstOrDefault();
        _snow = Find("SnowflakeImg");
        TurnExtra(false);
        HideSnow();
    }

    public UiNode Root { get; }

    public bool IsWhole { get; } // hides picture and footer with their children, not only the pictures themselves

    public UiNode Picture { get; }

    public UiNode Footer { get; }

    public void Prepare(int status) // see AdsManager.GetAdsStatusStatic
    {
        if (status is < 0 or > Full)
            return;
        Turn(Picture, status is 0 or Full);
        _mask.Active = status is 1 or 2;
        Turn(Footer, status is 2 or Full);
        TurnExtra(status == Full);
    }

    public void HideSnow()
    {
        if (_snow is not null)
            _snow.Active = false;
    }

    private static Picture Cover(UiNode picture)
    {
        var cover = new Picture("PictureMask", picture) { Panel = "plain" };
        cover.Stretch();
        return cover;
    }

    private void TurnExtra(bool isOn)
    {
        if (_extra is not null)
            Turn(_extra, isOn);
    }

    private void Turn(UiNode part, bool isOn)
    {
        if (IsWhole)
            part.Active = isOn;
        else
            part.Color = part.Color with { A = isOn ? 1 : 0 };
    }

    // Places created by code have no layout with named elements.
    private UiNode? Find(string name) => Root.Named<UiNode>(name) ?? Root.Find(name) as UiNode;

    private UiNode Get(string name) => Find(name) ?? throw new InvalidOperationException($"'{Root.Name}' has no element '{name}'.");
}
