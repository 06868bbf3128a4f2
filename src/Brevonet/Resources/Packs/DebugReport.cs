/*
 * Carries a snapshot of pack records and counters as JSON in UTF-8; Deserialize reverses
 * Serialize, so both must keep the same encoding.
 */
using System.Text;

namespace Brevonet;

public sealed class DebugReport
{
    public List<DebugProviderInfo> ProviderInfos = new(1000);
    public int FrameCount;
    public int BundleCount;
    public int AssetCount;

    public static byte[] Serialize(DebugReport report) => Encoding.UTF8.GetBytes(Json.Instance.ToJson(report));

    public static DebugReport? Deserialize(byte[] data) => Json.Instance.ToObject<DebugReport>(Encoding.UTF8.GetString(data));
}
