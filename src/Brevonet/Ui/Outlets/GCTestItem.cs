using Diorama.Ui;

namespace Brevonet;

/// <summary>The smallest row that there is: one picture. For trying lists out.</summary>
public sealed class GCTestItem : BaseItem
{
    public Picture Image { get; private set; } = null!;

    public override void InitializeComponent() => Image = Get<Picture>("Image");
}
