using Diorama.Scenes;

namespace Brevonet;

/// <summary>Opens a scene. The engine finds it by its name, whether a pack is listed for it or not.</summary>
public sealed class AssetBundleLoadLevelOperation : AssetBundleLoadOperation
{
    private readonly Task<Node?> _request;

    internal AssetBundleLoadLevelOperation(string levelName, bool isAdditive) => _request = isAdditive ? Stage.OpenBeside(levelName) : Stage.Open(levelName);

    /// <summary>Null when there is none of that name, or another took its place.</summary>
    internal Task<Node?> Opened => _request;

    public override bool Update() => !IsDone();

    public override bool IsDone() => _request.IsCompleted;

    public override float Progress() => IsDone() ? 1 : 0;
}
