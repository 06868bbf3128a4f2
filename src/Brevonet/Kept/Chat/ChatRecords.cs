/*
 * Holds the messages of a chat request and the fields of its reply. AIChat adds the model to
 * AIPostData in a subclass; of the reply, AIChatRequest uses only the content of the first choice.
 */
namespace Brevonet.AI;

public class AIPostData
{
    public List<MessagesData> messages = [];

    public sealed class MessagesData
    {
        public string role = ""; // "user" or "assistant"
        public string content = "";
    }
}

public sealed class AIRespondData
{
    public string id = "";
    /// <summary>
    /// The @ only lets the keyword serve as a name; the field is called "object".
    /// </summary>
    public string @object = "";
    public long created;
    public string model = "";
    public List<CompletionChoice> choices = [];
    public Usage? usage;
}

public sealed class CompletionChoice
{
    public int index;
    public string finish_reason = "";
    public Message? message;
}

public sealed class Message
{
    public string role = "";
    public string content = "";
}

public sealed class Usage
{
    public int completion_tokens;
    public int prompt_tokens;
    public int total_tokens;
}
