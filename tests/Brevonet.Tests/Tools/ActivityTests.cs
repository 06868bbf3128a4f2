/*
 * Checks that progress goes to the activity entered last and leaves earlier ones untouched.
 */
namespace Brevonet.Tests.Tools;

public sealed class ActivityTests
{
    [Fact]
    public void Progress_belongs_to_the_activity_that_was_entered_last()
    {
        using var game = new TestGame();
        var manager = new ActivityManager();
        // With no activity entered, the change must be ignored without an exception or a new
        // activity.
        manager.ChangeProgress(1, 2);
        Assert.Null(manager.CurrentActivity);

        var first = new Activity { label1 = "first" };
        manager.EnterActivity(first);
        manager.EnterActivity("second", "", "", 3, 4);
        manager.ChangeProgress(5, 6);

        Assert.Equal((0, "second", 5, 6), (first.progress1, manager.CurrentActivity!.label1, manager.CurrentActivity.progress1, manager.CurrentActivity.progress2));
    }
}
