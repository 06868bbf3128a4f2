/*
 * Checks the question box of ConfirmTips with small layouts in place of the game's own. Each test
 * shows a question, waits until the box is there, taps a button by its name through Answer and
 * looks at what the callbacks left in _answers.
 */
using Diorama.Tools;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class MessageTests
{
    /// <summary>
    /// xUnit creates a new instance for each test, so the list starts empty.
    /// </summary>
    private readonly List<string> _answers = [];

    [Fact]
    public void An_answer_may_ask_the_next_question()
    {
        using var game = UiGame.Start(
            ("ui/brevonet/confirmui.xml", """
                <ui><states name="Kind" pages="question message"/><panel name="Frame"><text name="content"/>
                <button name="btnTrue" y="200" w="90" h="90"/><button name="btnFalse" y="400" w="90" h="90"/><button name="btnReconnect" w="90" h="90"/></panel></ui>
                """));
        // The second question is asked from within the answer to the first, so closing the first
        // box must not take the second along. The spaces before the text are not shown.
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
    public void A_question_can_be_answered_when_its_box_lacks_another_button()
    {
        using var game = UiGame.Start(
            ("ui/brevonet/confirmui.xml", """
                <ui><states name="Kind" pages="question message"/><panel name="Frame"><text name="content"/><button name="btnFalse" w="90" h="90"/></panel></ui>
                """));
        ConfirmTips.ShowConfirm("Go on?", onTrue: null, onFalse: () => _answers.Add("no"));
        TestGame.Advance(1);
        Answer("btnFalse");
        Assert.Equal(["no"], _answers);
        // The layout lacks two of the three buttons, and two errors are logged, but the question
        // still works.
        Assert.Equal(2, game.TakeErrors().Count);
    }

    private static void Answer(string button)
    {
        // Needs an open box as the layer's first child; the wait lets it close or the next one
        // appear.
        Pilot.Tap(UiRoot.Of(UiLayer.UIStory).Children[0].Named<Button>(button)!);
        TestGame.Advance(0.7);
    }
}
