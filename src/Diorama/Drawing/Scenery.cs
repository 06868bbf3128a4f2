namespace Diorama.Drawing;

/// <summary>Everything in the session that is there to be seen: figures, cameras and their lights.</summary>
internal sealed class Scenery
{
    /// <summary>Those that draw the view.</summary>
    public List<Camera> Cameras { get; } = [];

    /// <summary>Those with a surface of their own.</summary>
    public List<Camera> SideCameras { get; } = [];

    public List<CameraEffect> Effects { get; } = [];
    public List<Line> Lines { get; } = [];
    public List<Figure> Figures { get; } = [];
    public LightSet WorldLight { get; } = LightSet.ForWorld();
    public LightSet UiLight { get; } = LightSet.ForUi();

    /// <inheritdoc cref="View.Surround"/>
    public Dictionary<string, string?> Around { get; } = [];

    public QualityLevel Quality { get; set; } = QualityLevel.High;

    /// <summary>Whether the game has set the quality, so that it is left alone.</summary>
    public bool IsQualityChosen { get; set; }
}
