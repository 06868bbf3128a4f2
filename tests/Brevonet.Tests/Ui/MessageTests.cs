using Diorama.Tools;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class MessageTests
{
    private readonly List<string> _answers = [];

    [Fact]
    public void An_answer_may_ask_the_next_question()
    {
        using var game = UiGame.Start(
            ("ui/brevonet/confirmui.xml", """
                <ui><states name="Kind" pages="question message"/><panel name="Frame"><text name="content"/>
                <button name="btnTrue" y="200" w="90" h="90"/><button name="btnFalse" y="400" w="90" h="90"/><button name="btnReconnect" w="90" h="90"/></panel></ui>
                """));
        ConfirmTips.ShowConfirm("  Go on?", () => ConfirmTips.ShowConfirm("Sure?", () => _answers.Add("yes"), () => _answers.Add("no")), null);
        TestGame.Advance(1);
        Assert.Equal(["Go on?", "No", "Yes"], Pilot.Texts().Order());

        Answer("btnTrue");
        Assert.Contains("Sure?", Pilot.Texts());
        Answer("btnFalse");
        Assert.Equal(["no"], _answers);
        Assert.Empty(Pilot.Texts());
    }

    [Fact]
    public void Toasts_stand_above_each_other_and_the_fourth_pushes_the_first_out()
    {
        using var game = UiGame.Start(("ui/brevonet/tiptextui.xml", """<ui><template name="objTip" w="600" h="100"><text/></template></ui>"""));
        foreach (var text in new[] { "one", "two", "three" })
            Toast.Instance.Show(text);
        TestGame.Advance(1);
        Assert.Equal([(200, "one"), (100, "two"), (0, "three")], Toasts());

        Toast.Instance.Show("four");
        TestGame.Advance(0.5);
        Assert.Equal([(200, "two"), (100, "three"), (0, "four")], Toasts());
        TestGame.Advance(3);
        Assert.Empty(Toasts());
    }

    private static void Answer(string button)
    {
        Pilot.Tap(UiRoot.Of(UiLayer.UIStory).Children[0].Named<Button>(button)!);
        TestGame.Advance(0.7);
    }

    private static IEnumerable<(float Height, string Text)> Toasts() =>
        UiRoot.Of(UiLayer.UITip).All<Label>().Select(label => (MathF.Round(((UiNode)label.Parent!).Spot.Y), label.Text));
}
