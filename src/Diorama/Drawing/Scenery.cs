namespace Diorama.Drawing;

/// <summary>All visible components of the session.</summary>
internal sealed class Scenery
{
    public List<Camera> Cameras { get; } = []; // draw into the view
    public List<Camera> SideCameras { get; } = []; // draw into their own surface
    public List<CameraEffect> Effects { get; } = [];
    public List<Line> Lines { get; } = [];
    public List<Figure> Figures { get; } = [];
    public LightSet WorldLight { get; } = LightSet.ForWorld();
    public LightSet UiLight { get; } = LightSet.ForUi();
    public Dictionary<string, string?> Around { get; } = []; // see View.Surround

    public QualityLevel Quality { get; set; } = QualityLevel.High;
    public bool IsQualityChosen { get; set; } // by the game, so it isn't tuned automatically
}
