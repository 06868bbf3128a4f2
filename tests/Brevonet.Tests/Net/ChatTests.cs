/*
 * Checks a conversation through AIMgr against a served address, with a good answer, one without
 * choices and a refusal. The answer from the server arrives only while App.Advance runs, and then
 * the callback given to Ask is called.
 */
using System.Text;
using Brevonet.AI;
using Diorama;
using Diorama.Net;
using VyrSDK;

namespace Brevonet.Tests.Net;

public sealed class ChatTests
{
    [Theory]
    [InlineData(200, """{"choices":[{"message":{"role":"assistant","content":"Hello!"}}]}""", "Hello!")]
    [InlineData(200, """{"choices":[]}""", null)]
    [InlineData(401, "", "<color=#FF0500>[AI:]错误[The server answered with status 401.]</color>")]
    public void Every_question_is_answered_once_unless_the_answer_cant_be_read(int status, string answer, string? expected)
    {
        using var game = new TestGame();
        // Gives the chat its address. Any other parameter is answered with its own name.
        AndroidClass.Answer("getOnlineConfigParams", (string name) => name == "AIChatAddress" ? "https://chat.test/v1" : name);
        var asked = "";
        using var serving = Web.Serve("chat.test", request =>
        {
            asked = Encoding.UTF8.GetString(request.Body!);
            return Task.FromResult(new WebReply(status, Encoding.UTF8.GetBytes(answer)));
        });
        var heard = new List<string>();
        var chat = AIMgr.Instance.CreateAIChat();
        chat.Ask("Hi", heard.Add);
        App.Advance(0.1);
        chat.Ask("And?", heard.Add);
        App.Advance(0.1);

        // An answer without choices leads to no callback at all, while a refusal gives an error
        // text for each question.
        string[] answers = expected is null ? [] : [expected, expected];
        Assert.Equal(answers, heard);
        // The body is that of the second question, which must carry the first answer along as part
        // of the conversation.
        Assert.Equal(expected == "Hello!", asked.Contains("Hello!"));

        chat.Ask("Late", heard.Add);
        // Closed before the answer can arrive, so "Late" must stay unanswered.
        AIMgr.Instance.CloseChat(chat);
        App.Advance(0.1);
        Assert.Equal(answers, heard);
    }
}
