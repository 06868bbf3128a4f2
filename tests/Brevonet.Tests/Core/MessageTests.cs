using Testing;

namespace Brevonet.Tests.Core;

public sealed class MessageTests
{
    private readonly List<string> _heard = [];

    [Fact]
    public void Listeners_hear_in_order_and_one_that_throws_stops_no_other()
    {
        using var game = new TestGame();
        MsgDispatcher.AddEventListener("a", args => _heard.Add($"first {args[0]}"));
        MsgDispatcher.AddEventListener("a", _ => throw new InvalidOperationException("bad listener"));
        MsgDispatcher.AddEventListener("a", _ => MsgDispatcher.SendMessage("b"));
        MsgDispatcher.AddEventListener("b", args => _heard.Add($"nested {args.Length}"));
        MsgDispatcher.AddEventListener("a", args => _heard.Add($"last {args[0]}"));

        MsgDispatcher.SendMessage("a", 1);

        Assert.Equal(["first 1", "nested 0", "last 1"], _heard);
        Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void Changes_during_a_message_count_from_the_next_one()
    {
        using var game = new TestGame();
        MsgDispatcher.AddEventListener("a", RemoveSelfAndAddOther);
        MsgDispatcher.SendMessage("a");
        Assert.Equal(["once"], _heard);

        MsgDispatcher.SendMessage("a");
        Assert.Equal(["once", "other"], _heard);

        void RemoveSelfAndAddOther(object[] args)
        {
            _heard.Add("once");
            MsgDispatcher.RemoveEventListener("a", RemoveSelfAndAddOther);
            MsgDispatcher.AddEventListener("a", _ => _heard.Add("other"));
        }
    }

    [Fact]
    public void A_listener_added_twice_is_removed_one_at_a_time()
    {
        using var game = new TestGame();
        MsgDispatcher.AddEventListener("a", Hear);
        MsgDispatcher.AddEventListener("a", Hear);
        MsgDispatcher.RemoveEventListener("a", Hear);
        MsgDispatcher.SendMessageGetKey("a", 1, 2);
        Assert.Equal(["1 2 a"], _heard);

        MsgDispatcher.RemoveEventListener("a", Hear);
        Assert.False(MsgDispatcher.HasEventListener("a"));

        void Hear(object[] args) => _heard.Add(string.Join(' ', args));
    }

    [Fact]
    public void Sending_allocates_nothing()
    {
        using var game = new TestGame();
        var count = 0;
        object[] args = ["x"];
        MsgDispatcher.AddEventListener("a", _ => count++);
        MsgDispatcher.AddEventListener("a", _ => count++);
        Send();

        Assert.Equal(0, Memory.AllocatedBy(Send));

        void Send()
        {
            for (var i = 0; i < 100; i++)
            {
                MsgDispatcher.SendMessage("a");
                MsgDispatcher.SendMessage("a", args);
            }
        }
    }
}
