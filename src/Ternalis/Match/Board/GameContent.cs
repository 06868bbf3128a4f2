/*
 * Turns the screen borders set by the play screen into positions on the ground and places the
 * camera, tray, table and slot panel by them. Adding the component subscribes to the board
 * messages, shows a background and a panel look, and leaves the camera off. The fit message then
 * runs Measure, which switches the camera on and sends the resulting areas to the rest of the
 * match.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Fits the board into the area given by the play screen, and shows the chosen background.</summary>
public sealed class GameContent(BoardCamera camera, Tray tray, SlotPanel panel, Table table) : Component
{
    private const float SafeAreaWidth = 4;
    private const float SafeAreaHeight = 8;

    private static readonly Plane GroundPlane = new(Vector3.UnitY, 0);

    public static Shading? DefaultShader => null; // keeps the shading of the model
    public Camera SceneCamera => camera.Camera;
    public SlotPanel Panel => panel;
    public IReadOnlyList<Solid> Colliders => tray.Walls;
    public Node backGround => table.Node;
    public Vector3 centerPos => tray.Node.Position;

    /// <summary>
    /// A ray that misses the ground gives positive infinity on each axis instead of null, so
    /// callers get no separate sign of failure.
    /// </summary>
    public Vector3 screenToPlaneProjection(Vector2 screen) => SceneCamera.OnPlane(screen, GroundPlane) ?? new Vector3(float.PositiveInfinity);

    public void SetPanelNormal() => panel.Show(PanelLook.Normal);

    public void SetPanelHard() => panel.Show(PanelLook.Hard);

    public void SetPanelBg() => panel.Show(PanelLook.Background);

    protected override void OnAdded()
    {
        this.Listen(BoardMessages.Fit, Measure);
        this.Listen(BoardMessages.FitPanel, _ => AlignPanel());
        this.Listen(LevelMessages.Restarted, ChoosePanel);
        ShowBackground();
        ChoosePanel();
        // The camera is enabled once the play screen has set the board's size.
        SceneCamera.Enabled = false;
    }

    private void ShowBackground()
    {
        var backgrounds = Models.Get<BgModel>();
        var current = backgrounds.GetCurrentBgItem();
        // The plain background goes up first and stays if the chosen one isn't a texture or
        // doesn't load as one.
        table.Show(null);
        if (current.type != BgType.Texture)
            return;
        ResLoadHelper.LoadAsset(backgrounds.GetResName(current.id), info =>
        {
            // Loading may end after the table is gone, so this is checked when the picture
            // arrives.
            if (table.IsAlive && info.mainObject is Texture picture)
                table.Show(picture);
        });
    }

    private void ChoosePanel()
    {
        // A chosen panel background wins over the hard look, even on a hard level.
        if (Models.Get<BgModel>().GetCurPanelId() != 0)
            SetPanelBg();
        else if (Player.CurLeveCfg.HardUI != 0)
            SetPanelHard();
        else
            SetPanelNormal();
    }

    // Uses the borders set by the play screen: top, bottom, left and right of the board, and the position of the slot row.
    private void Measure()
    {
        if (Player.GameArea.Length < 5)
        {
            Log.Error("The play screen has not said where the board belongs.");
            return;
        }

        // The camera is fitted before the borders are projected, because the projection goes
        // through this same camera.
        camera.Fit(Player.GameArea[3].X - Player.GameArea[2].X);
        Vector3[] borders = [.. Player.GameArea.Select(screenToPlaneProjection)];
        // Without the fifth point, the slot row, these four describe the board; Runaways reads
        // them to find toys that have left it.
        Player.GameWall = borders[..4];
        tray.Fit(BoardArea.Within(borders));
        table.Fit();
        AlignPanel();
        SceneCamera.Enabled = true;

        var (far, near, left, right) = (borders[0], borders[1], borders[2], borders[3]);
        // The near margin is 9.6 and the depth shrinks by 16, which leaves 6.4 at the far side:
        // near -20 and far 20 give -10.4 to 13.6.
        BoardMessages.Ready.Send(new SafePlace(new Area(
            left.X + SafeAreaWidth, near.Z + SafeAreaHeight * 1.2f, right.X - left.X - 2 * SafeAreaWidth, far.Z - near.Z - 2 * SafeAreaHeight)));
        var farEdge = far - new Vector3(0, 0, 2);
        BoardMessages.Measured.Send([left + new Vector3(SafeAreaWidth / 2, 0, 0), right - new Vector3(SafeAreaWidth / 4, 0, 0), near, farEdge, farEdge]);
    }

    /// <summary>
    /// Moves the panel only in depth. It also answers a message of its own, so it checks the
    /// borders itself.
    /// </summary>
    private void AlignPanel()
    {
        if (Player.GameArea.Length >= 5)
            panel.Node.Position = panel.Node.Position with { Z = screenToPlaneProjection(Player.GameArea[4]).Z };
    }
}
