/*
 * Tests the question box of ConfirmTips with a complete layout, with one that lacks buttons, and
 * together with the cover shown while the player waits. The callbacks write to _answers, which
 * tells which button counted and how often. Answer taps a button in the last child of the UIStory
 * layer and then gives the box time to close or the next one time to open.
 */
using Diorama.Tools;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class QuestionTests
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
        // The first answer opens another box from within its callback, so closing the first must
        // not take the second with it. A null callback is accepted for the other answer.
        ConfirmTips.ShowConfirm("  Go on?", () => ConfirmTips.ShowConfirm("Sure?", () => _answers.Add("yes"), () => _answers.Add("no")), null);
        TestGame.Advance(1);
        // The leading spaces are cut off, and just two of the three buttons show a text, as this
        // is a question. Sorting makes the check independent of the order of the elements.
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
        // One error is for btnTrue and one for btnReconnect, which this layout lacks. The button
        // that exists still works.
        Assert.Equal(2, game.TakeErrors().Count);
    }

    [Fact]
    public void A_question_can_be_answered_while_the_player_waits()
    {
        using var game = UiGame.Start(
            ("ui/brevonet/confirmui.xml", """<ui><states name="Kind" pages="question message"/><panel name="Frame"><text name="content"/><button name="btnTrue" w="90" h="90"/><button name="btnFalse" y="200" w="90" h="90"/><button name="btnReconnect" y="400" w="90" h="90"/></panel></ui>"""),
            ("ui/brevonet/loadingui.xml", """<ui><panel fill="0" hit="true"/><box name="Ring"/></ui>"""));
        for (var i = 0; i < 2; i++)
        {
            // Once before the cover is shown and once after.
            ConfirmTips.ShowLoadingUI();
            ConfirmTips.ShowConfirm("Go on?", () => _answers.Add("yes"), null);
            ConfirmTips.CloseLoadingUI();
            // The cover is asked for again while the question is open. Its panel takes hits, so
            // the answer arrives if the box lies above it.
            ConfirmTips.ShowLoadingUI();
            TestGame.Advance(1);
            Answer("btnTrue");
        }
        Assert.Equal(["yes", "yes"], _answers);
    }

    private static void Answer(string button)
    {
        // The last child lies on top, so the newest box is the one that gets answered.
        Pilot.Tap(UiRoot.Of(UiLayer.UIStory).Children[^1].Named<Button>(button)!);
        TestGame.Advance(0.7);
    }
}
