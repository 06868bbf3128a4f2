/*
 * Checks when a dot refreshes, by adding a plus or a minus to its Diary at each call of
 * RefreshRedDot. The triggers read News, so the test changes News and then calls NotifyAll with a
 * kind to make the dots look again. News is static and is cleared at the start, so that nothing is
 * left from an earlier run.
 */
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class RedDotTests
{
    private const int Mail = 1, Gift = 2, Unknown = 3;

    private static readonly HashSet<int> News = [];

    private static RedDotModule Dots => GameFrameEntry.GetModule<RedDotModule>();

    [Fact]
    public void A_dot_shows_while_one_of_its_kinds_has_something_new()
    {
        using var game = UiGame.Start();
        News.Clear();
        var (both, mail, none) = (Make(Mail, Gift, Unknown), Make(Mail), Make());
        TestGame.Advance(0.1);
        // Cutting off the first character leaves nothing when a dot was refreshed exactly once.
        // The minus of the first dot also shows that the trigger of another game, which returns
        // true, has no say.
        Assert.Equal("-", both.Diary + mail.Diary[1..] + none.Diary[1..]);

        News.Add(Gift);
        Dots.NotifyAll(Mail);
        Dots.NotifyAll(Mail);
        // Mail is notified, yet the plus comes from Gift, so a dot looks at its other kinds too.
        // The second call changes nothing and adds no entry.
        Assert.Equal(("-+", "-", "-"), (both.Diary, mail.Diary, none.Diary));

        both.Node.Destroy();
        News.Clear();
        Dots.NotifyAll(Gift);
        // News is empty again, so a dot that was still listening would have added a minus.
        Assert.Equal("-+", both.Diary);
    }

    private static Dot Make(params int[] kinds) => new UiNode().Add(new Dot(kinds));

    private sealed class Dot(int[] kinds) : RedDotItemBase
    {
        public string Diary { get; private set; } = "";

        protected override void SaveRedDotTyoes() => redDotTypes = kinds;

        protected override void RefreshRedDot(bool isShown) => Diary += isShown ? "+" : "-";
    }

    [RedDotTrigger("game", Mail)]
    public sealed class MailTrigger : RedDotTriggerBase
    {
        public override bool ShowRedDot(RedDotArgsBase? args) => News.Contains(Mail);
    }

    [RedDotTrigger("game", Gift)]
    public sealed class GiftTrigger : RedDotTriggerBase
    {
        public override bool ShowRedDot(RedDotArgsBase? args) => News.Contains(Gift);
    }

    [RedDotTrigger("another game", Unknown)]
    public sealed class ForeignTrigger : RedDotTriggerBase
    {
        public override bool ShowRedDot(RedDotArgsBase? args) => true;
    }
}
