/*
 * Wraps one web call of a chat and turns its outcome into text for a callback. The owner repeats
 * Check until it isn't 0; on 1 it calls CallBack, which parses the text that Check stored, while
 * on 2 the error has already been told.
 */
using System.Text.Json;
using Diorama;
using Diorama.Net;

namespace Brevonet.AI;

public sealed class AIChatRequest(int id, WebCall? call, Action<string>? callBack) : IDisposable
{
    private WebCall? _webRequest = call;
    private Action<string>? _callBack = callBack;
    private string _responseText = "";

    public int m_id => id;

    public bool IsAnswered { get; private set; } // the callback received an answer and not an error

    /// <returns>0: waiting; 1: answered; 2: failed, and the callback has run.</returns>
    public int Check()
    {
        // A missing call, as after Dispose, also counts as waiting, so no callback follows.
        if (_webRequest is not { IsDone: true } call)
            return 0;
        if (call.Error is { } error)
        {
            Tell(Mistake(error));
            return 2;
        }
        _responseText = call.Text;
        return 1;
    }

    public void CallBack() // with the answer; one that can't be read is only logged
    {
        try
        {
            // An empty choices list or a null content takes the same path as malformed JSON.
            if (RowReader.Read<AIRespondData>(_responseText.AsMemory()) is not { choices: [{ message.content: { } content }, ..] })
                throw new JsonException("There is no choice.");
            // Must be set before Tell, because the callback in AIChat reads it to tell an answer
            // from an error.
            IsAnswered = true;
            Tell(content);
        }
        catch (JsonException error)
        {
            Log.Warn($"解析服务器数据错误：{error.Message}");
        }
    }

    public void Dispose()
    {
        _callBack = null;
        _webRequest?.Dispose();
        _webRequest = null;
    }

    internal static string Mistake(string error) => $"<color=#FF0500>[AI:]错误[{error}]</color>";

    private void Tell(string text)
    {
        if (_callBack is { } callBack)
            Guard.Run(() => callBack(text), "chat");
    }
}
