using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>Who the player is to the rank and guild servers.</summary>
[ModelRegister("Ternalis")]
public sealed class RankModel : SavedModel<RankData>
{
    public string DeviceId => AppInfoManager.Instance.GetDeviceId() is { Length: > 0 } id ? id : data.EditorDeviceId;

    protected override void Complete()
    {
        if (data.EditorDeviceId.Length > 0)
            return;
        // Drawn, not counted: no two players may share one.
        data.EditorDeviceId = $"{Guid.NewGuid():N}";
        SaveSoon();
    }
}
