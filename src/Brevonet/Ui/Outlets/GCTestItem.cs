using Diorama.Ui;

namespace Brevonet;

/// <summary>A row with a single picture, for testing lists.</summary>
public sealed class GCTestItem : BaseItem
{
    public Picture Image { get; private set; } = null!;

    public override void InitializeComponent() => Image = Get<Picture>("Image");
}
