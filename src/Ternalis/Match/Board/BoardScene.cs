using Diorama.Scenes;

namespace Ternalis;

internal static class BoardScene
{
    public static void Build(Node scene)
    {
        var camera = new Node("Main Camera", scene) { Tag = Consts.Tag_MainCamera }.Add(new BoardCamera());
        var tray = new Node("tray", scene).Add(new Tray());
        var panel = new Node("panel", scene).Add(new SlotPanel());
        var table = new Node("backGround", scene).Add(new Table(camera.Camera));
        new Node("bystanders", scene).Add(new Bystanders(camera));
        var content = new Node("GameContent", scene).Add(new GameContent(camera, tray, panel, table));
        var overlay = new Node("Overlay", scene).Add(new BoardOverlay(camera, panel));

        var container = new Node("container", scene);
        container.Add(new Runaways());
        // Order matters: on a restart, PropAction3D returns the slot row's toys to the pool before ThribleAssetLoad takes new ones from it.
        new Node("PropAction", scene).Add(new PropAction3D(content, overlay, container, new Node("Container_Remove", scene)));
        new Node("AssetLoad", scene).Add(new ThribleAssetLoad());
    }
}
