/*
 * Runs a chat with an online service by polling. Ask posts the stored messages plus the new
 * question and files the call under an id; Poll, which must be called repeatedly, hands finished
 * answers to their callbacks and then disposes their requests. A readable answer joins the stored
 * messages, so the next question carries it along.
 */
using System.Text;
using Diorama.Net;

namespace Brevonet.AI;

/// <summary>One conversation. Each question is sent with the whole conversation so far.</summary>
public sealed class AIChat : IDisposable
{
    private readonly Dictionary<int, AIChatRequest> _requests = [];
    private readonly List<int> _finishedIds = [];
    private readonly List<AIPostData.MessagesData> _said = [];
    private int _lastId;
    private bool _isDisposed;

    public void Ask(string question, Action<string> onAnswer)
    {
        // After Dispose a question is dropped without a callback.
        if (_isDisposed)
            return;
        var service = ChatService.Read();
        if (!service.IsUsable)
        {
            // The caller gets the error text at once, and the question doesn't enter the
            // conversation.
            onAnswer(AIChatRequest.Mistake("There is no address."));
            return;
        }

        _said.Add(new AIPostData.MessagesData { role = "user", content = question });
        var request = new WebRequest(service.Address, "POST", Encoding.UTF8.GetBytes(Json.Instance.ToJson(new Question { messages = _said, model = service.Model })))
        {
            Headers = { ["Content-Type"] = "application/json", ["Authorization"] = $"Bearer {service.Key}" },
        };
        var id = ++_lastId;
        _requests.Add(id, new AIChatRequest(id, Web.Send(request), answer =>
        {
            // Error texts also arrive here, but only a real answer may become part of the
            // conversation.
            if (_requests[id].IsAnswered)
                _said.Add(new AIPostData.MessagesData { role = "assistant", content = answer });
            onAnswer(answer);
        }));
    }

    public void Poll()
    {
        if (_requests.Count == 0)
            return;
        // Copied, because a callback may ask the next question.
        foreach (var request in _requests.Values.ToArray())
        {
            var state = request.Check();
            if (state == 0)
                continue;
            // Removal waits until the callbacks have run, because the answer callback still looks
            // up its request by id.
            _finishedIds.Add(request.m_id);
            if (state == 1)
                request.CallBack();
        }
        foreach (var id in _finishedIds)
            if (_requests.Remove(id, out var request))
                request.Dispose();
        _finishedIds.Clear();
    }

    public void Dispose()
    {
        foreach (var request in _requests.Values)
            request.Dispose();
        _requests.Clear();
        _isDisposed = true;
    }

    private sealed class Question : AIPostData
    {
        public string model = "";
    }
}
