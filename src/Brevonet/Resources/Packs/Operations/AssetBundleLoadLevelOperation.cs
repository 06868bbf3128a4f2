using Diorama.Scenes;

namespace Brevonet;

/// <summary>Opens a scene. Its pack contains the layout; scenes built by code have no pack.</summary>
public sealed class AssetBundleLoadLevelOperation : AssetBundleLoadOperation
{
    private readonly string? _packName;

    internal AssetBundleLoadLevelOperation(string packName, string levelName, bool isAdditive)
    {
        _packName = Stage.IsDefined(levelName) ? null : packName;
        Opened = Open(levelName, isAdditive);
    }

    internal Task<Node?> Opened { get; } // null if the scene doesn't exist or was replaced by another one

    public override bool Update() => !IsDone();

    public override bool IsDone() => Opened.IsCompleted;

    // Building the scene is the last tenth.
    public override float Progress() => IsDone() ? 1 : _packName is null ? 0 : 0.9f * AssetBundleManager.ProgressOf(_packName);

    private async Task<Node?> Open(string levelName, bool isAdditive)
    {
        if (_packName is not null && await AssetBundleManager.OpenAsync(_packName) is null)
        {
            CLog.Error(AssetBundleManager.Look(_packName).Error ?? $"{_packName} is not available.");
            return null;
        }
        return await (isAdditive ? Stage.OpenBeside(levelName) : Stage.Open(levelName));
    }
}
