namespace Diorama.Drawing;

/// <summary>All visible components of the session.</summary>
internal sealed class Scenery
{
    /// <summary>Cameras that draw into the view.</summary>
    public List<Camera> Cameras { get; } = [];

    /// <summary>Cameras that draw into their own <see cref="Surface"/>.</summary>
    public List<Camera> SideCameras { get; } = [];

    public List<CameraEffect> Effects { get; } = [];
    public List<Line> Lines { get; } = [];
    public List<Figure> Figures { get; } = [];
    public LightSet WorldLight { get; } = LightSet.ForWorld();
    public LightSet UiLight { get; } = LightSet.ForUi();

    /// <inheritdoc cref="View.Surround"/>
    public Dictionary<string, string?> Around { get; } = [];

    public QualityLevel Quality { get; set; } = QualityLevel.High;

    /// <summary>True if the game has set the quality. It is not tuned automatically then.</summary>
    public bool IsQualityChosen { get; set; }
}
