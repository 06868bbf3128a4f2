using Brevonet;

namespace Ternalis;

/// <summary>When an activity is open. Row 2 is the win streak.</summary>
public sealed class ActivityTimeConfig : BaseConfig
{
    public int Id;
    public string Name = "";
    public int SystemId;
    public int TimeType;

    /// <summary>First and last day; 0 and 7 are Sunday.</summary>
    public int[] OpenWeekTime = [];

    /// <summary>Hour and minute, like <see cref="EndTime"/>.</summary>
    public int[] StartTime = [];

    public int[] EndTime = [];

    /// <summary>Rows of <see cref="ActivityRewardConfig"/>.</summary>
    public int[] ActivityReward = [];

    public override object UniqueID => Id;
}
