/*
 * Looks up an activity's row by id, with null for an unknown id.
 */
using Brevonet;

namespace Ternalis;

/// <summary>Finds festivals.</summary>
public sealed class ActivityConfigManager : BaseInstance<ActivityConfigManager>
{
    public ActivityConfig? GetActivityConfigByID(int id) => ConfigMgr.Instance.dicActivity.GetValueOrDefault(id);
}
