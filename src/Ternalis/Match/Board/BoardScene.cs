using Diorama.Scenes;

namespace Ternalis;

/// <summary>Builds the scene in which a level is played.</summary>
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
        // PropAction3D stands before ThribleAssetLoad: at a restart it puts the row's objects back into the pool, from which the next level takes its
        // own.
        new Node("PropAction", scene).Add(new PropAction3D(content, overlay, container, new Node("Container_Remove", scene)));
        new Node("AssetLoad", scene).Add(new ThribleAssetLoad());
    }
}
