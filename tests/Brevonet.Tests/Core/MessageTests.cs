/*
 * Checks the string-keyed MsgDispatcher and the typed Message wrappers that send through the same
 * keys. Listeners write what they hear into _heard, which is fresh for each test because xunit
 * makes a new instance of the class, and the assertions compare its content and order. Errors
 * thrown by listeners don't reach the sender; they are collected by TestGame and taken out with
 * TakeErrors. Ear shows the same for a component, whose listeners end with it.
 */
using Diorama.Scenes;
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
        // Sending from inside a listener delivers at once: "nested 0" is heard before "last 1".
        // The 0 is the argument count, so a send without arguments hands over an empty array, not
        // null.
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

        // Removes itself and adds another listener while "a" is being delivered. The first send
        // therefore gives just "once", and the second just "other".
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
        // SendMessageGetKey puts the key behind the arguments, so 1 and 2 sent to "a" arrive as "1
        // 2 a". It is heard once because one of the two registrations of Hear is left.
        MsgDispatcher.SendMessageGetKey("a", 1, 2);
        Assert.Equal(["1 2 a"], _heard);

        MsgDispatcher.RemoveEventListener("a", Hear);
        Assert.False(MsgDispatcher.HasEventListener("a"));

        void Hear(object[] args) => _heard.Add(string.Join(' ', args));
    }

    [Fact]
    public void The_log_takes_lines_before_and_after_the_game()
    {
        var written = new List<string>();
        // The game is disposed at the end of this statement, so the line logged afterwards must
        // neither throw nor reach the handler added inside.
        using (new TestGame())
            Diorama.Log.Written += entry => written.Add(entry.Text);

        CLog.Log("too late for anybody");
        Assert.Empty(written);
    }

    [Fact]
    public void Typed_content_travels_as_plain_arguments()
    {
        using var game = new TestGame();
        var arrival = new Message<Arrival>("arrival");
        arrival.Listen(content => _heard.Add($"{content}"));
        // An untyped listener on the same key gets the record's fields one by one. The enum
        // travels as its number, so Friday shows up as 5.
        MsgDispatcher.AddEventListener("arrival", args => _heard.Add(string.Join(' ', args)));

        arrival.Send(new Arrival(DayOfWeek.Friday, true, 2));

        Assert.Equal(["Arrival { Day = Friday, Late = True, Guests = 2 }", "5 True 2"], _heard);
    }

    /// <summary>
    /// Missing arguments take the defaults of Arrival's constructor: with none sent, Day is Sunday
    /// (0), Late is false and Guests is 1. Values are converted to the field's type, so "5" becomes
    /// Friday and 1 becomes true, and a surplus argument such as "more" is ignored.
    /// </summary>
    [Theory]
    [InlineData("Sunday False 1")]
    [InlineData("Friday False 1", DayOfWeek.Friday)]
    [InlineData("Friday True 1", "5", 1)]
    [InlineData("Friday True 3", 5, true, 3, "more")]
    public void Senders_may_leave_out_the_last_arguments_and_write_them_their_own_way(string expected, params object[] args)
    {
        using var game = new TestGame();
        new Message<Arrival>("arrival").Listen(content => _heard.Add($"{content.Day} {content.Late} {content.Guests}"));

        MsgDispatcher.SendMessage("arrival", args);

        Assert.Equal([expected], _heard);
    }

    [Fact]
    public void Components_hear_until_they_are_removed()
    {
        using var game = new TestGame();
        var (word, end) = (new Message<string>("word"), new Message("end"));
        var ear = new Node("node").Add(new Ear(word, end, _heard));

        word.Send("one");
        end.Send();
        word.Send("two");

        Assert.Equal(["one"], _heard);
        Assert.False(ear.IsAlive);
        Assert.False(MsgDispatcher.HasEventListener("word"));
    }

    [Fact]
    public void Sending_allocates_nothing()
    {
        using var game = new TestGame();
        var count = 0;
        // Made outside Send, so that the array isn't counted as an allocation of the dispatcher.
        object[] args = ["x"];
        MsgDispatcher.AddEventListener("a", _ => count++);
        MsgDispatcher.AddEventListener("a", _ => count++);
        // A first run gets one-time work such as compiling out of the way before the measurement.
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

    /// <summary>
    /// The order of the parameters is the order of the message's arguments, so moving one changes
    /// what untyped listeners and senders see.
    /// </summary>
    private readonly record struct Arrival(DayOfWeek Day, bool Late, int Guests = 1);

    private sealed class Ear(Message<string> word, Message end, List<string> heard) : Component
    {
        protected override void OnAdded()
        {
            this.Listen(word, heard.Add);
            this.Listen(end, Remove);
            // Registered before "end" is sent, yet not heard: the listener above removes the
            // component first, and a removed component's listeners are skipped even within the
            // running message.
            this.Listen(end, () => heard.Add("end"));
        }
    }
}
