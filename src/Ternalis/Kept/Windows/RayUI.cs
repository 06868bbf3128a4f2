using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Sends a ray of light to a place when <see cref="GameEvent.SendRayUIRay"/> arrives. No window sends it yet.</summary>
public sealed class RayUI : BaseUI
{
    private const float FlightTime = 0.3f;

    private static readonly Message<object[]> Asked = new(GameEvent.SendRayUIRay);

    // Counts visits to the home screen. Rays requested before the last visit are dropped.
    private int _visits;

    public RayUI() => UINode = EUINode.UIWindow;

    public override void OnInitialized()
    {
        Listen(Asked, SendRay);
        Listen(LevelMessages.WentHome, () => _visits++);
    }

    public void SendRay(object[] args)
    {
        var (visit, target) = (_visits, (Vector3)args[0]);
        ResLoadHelper.LoadPrefab("Effect/SheXian", effect =>
        {
            if (visit != _visits || IsClosing || (effect.mainObject as Template)?.Create(sceneObject) is not UiNode ray)
                return;
            ray.Position = Get("RayPos").Position;
            ray.MoveSpot(new Vector2(target.X, target.Y), FlightTime);
        });
    }
}
