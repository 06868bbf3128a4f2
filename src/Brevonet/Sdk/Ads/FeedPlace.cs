using Diorama.Ui;

namespace VyrSDK;

/// <summary>
/// The place that a list keeps for advertising. Its elements "PictureRect" and "FooterRect" say where the device draws; what they show themselves
/// depends on what is drawn over them.
/// </summary>
internal sealed class FeedPlace
{
    /// <summary>The device draws over picture, title and footer.</summary>
    public const int Full = 3;

    private readonly bool _isWhole;
    private readonly UiNode _mask;
    private readonly UiNode? _extra;
    private readonly UiNode? _snow;

    /// <param name="isWhole">Picture and footer come and go with all that lies in them, and "afterAd" belongs to a full place. Else only the pictures themselves do, and a title in "PictureRect" belongs to it.</param>
    public FeedPlace(UiNode root, bool isWhole)
    {
        (Root, _isWhole) = (root, isWhole);
        (Picture, Footer) = (Get("PictureRect"), Get("FooterRect"));
        _mask = Find("PictureMask") ?? Cover(Picture);
        _extra = isWhole ? Find("afterAd") : Picture.All<Label>(inactive: true).FirstOrDefault();
        _snow = Find("SnowflakeImg");
        TurnExtra(false);
        HideSnow();
    }

    public UiNode Root { get; }

    public UiNode Picture { get; }

    public UiNode Footer { get; }

    /// <param name="status">0 nothing is drawn, 1 a picture, 2 a picture with a footer, 3 both and a title. Any other changes nothing.</param>
    public void Prepare(int status)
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
        if (_isWhole)
            part.Active = isOn;
        else
            part.Color = part.Color with { A = isOn ? 1 : 0 };
    }

    /// <summary>Places made by code have no layout that knows their elements.</summary>
    private UiNode? Find(string name) => Root.Named<UiNode>(name) ?? Root.Find(name) as UiNode;

    private UiNode Get(string name) => Find(name) ?? throw new InvalidOperationException($"'{Root.Name}' has no element '{name}'.");
}
