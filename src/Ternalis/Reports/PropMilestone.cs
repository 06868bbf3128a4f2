/*
 * Defines the milestone events and a list of functions that create them. A caller picks an event
 * by its position in Kinds and passes the number of props used.
 */
using VyrSDK;

namespace Ternalis;

/// <summary>Reports that the player has used a certain number of props. Each number is an event of its own.</summary>
internal abstract class PropMilestone : AttributionReportBaseData
{
    public string game_name;
    public int useCount;

    /// <summary>
    /// Private, so that only the nested types below can derive from this class.
    /// </summary>
    private PropMilestone(int count)
    {
        game_name = GetEventKey();
        useCount = count;
    }

    /// <summary>
    /// The order matters: Kinds[0](20) creates an item_level_1 with a useCount of 20.
    /// </summary>
    public static Func<int, PropMilestone>[] Kinds { get; } =
        [count => new item_level_1(count), count => new item_level_2(count), count => new item_level_3(count), count => new item_level_4(count), count => new item_level_5(count)];

#pragma warning disable IDE1006 // Events are named after their types.
    private sealed class item_level_1(int count) : PropMilestone(count);
    private sealed class item_level_2(int count) : PropMilestone(count);
    private sealed class item_level_3(int count) : PropMilestone(count);
    private sealed class item_level_4(int count) : PropMilestone(count);
    private sealed class item_level_5(int count) : PropMilestone(count);
#pragma warning restore IDE1006
}
