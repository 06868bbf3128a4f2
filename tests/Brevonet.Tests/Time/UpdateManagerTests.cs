/*
 * Checks the order of UpdateManager's per-frame handles, their numbering, and that one which
 * throws doesn't stop the rest.
 */
using Diorama;

namespace Brevonet.Tests.Time;

public sealed class UpdateManagerTests
{
    [Fact]
    public void Forced_handles_come_first_and_removal_waits_for_the_next_frame()
    {
        using var game = new TestGame();
        var calls = new List<string>();
        var manager = UpdateManager.Instance;
        Assert.Equal(1, UpdateManager.AddHandle(RemoveSelf));
        UpdateManager.AddHandle(() => throw new InvalidOperationException("bad handle"));
        Assert.Equal(3, UpdateManager.AddHandle(() => calls.Add("b")));
        UpdateManager.AddForceHandle(() => calls.Add("forced"));

        App.Step();
        Assert.Equal(["forced", "a", "b"], calls);
        App.Step();
        Assert.Equal(["forced", "a", "b", "forced", "b"], calls);

        manager.Node.Destroy();
        // The next number would be higher if the old list survived; destroying the node starts the
        // numbering at 1 again.
        Assert.Equal(1, UpdateManager.AddHandle(() => { }));
        game.TakeErrors();

        void RemoveSelf()
        {
            calls.Add("a");
            // Removes the running handle twice, which must neither skip nor remove "b".
            UpdateManager.RemoveHandleById(1);
            UpdateManager.RemoveHandleById(1);
        }
    }
}
