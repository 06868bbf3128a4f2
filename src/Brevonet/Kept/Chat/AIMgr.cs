/*
 * Creates the chats and polls each of them every frame, which is what delivers their answers. A
 * chat stays in the list until CloseChat disposes and removes it.
 */
using Diorama;
using Diorama.Scenes;

namespace Brevonet.AI;

public sealed class AIMgr : Component
{
    private static readonly PerSession<bool> IsPresent = new(() => false);

    private readonly List<AIChat> _chats = [];
    private bool _isFirst;

    public static AIMgr Instance => Lasting<AIMgr>.Instance;

    public AIChat CreateAIChat()
    {
        var chat = new AIChat();
        _chats.Add(chat);
        return chat;
    }

    public void CloseChat(AIChat chat)
    {
        chat.Dispose();
        _chats.Remove(chat);
    }

    protected override void OnAdded()
    {
        // A second instance destroys its own node and leaves _isFirst false, so its removal
        // doesn't clear the mark of the first.
        if (IsPresent.Value)
        {
            Log.Warn("场景里面有多个AIMgr，删除后创建的一个");
            Node.Destroy();
            return;
        }
        IsPresent.Value = _isFirst = true;
        Node.SetParent(Stage.Lasting);
    }

    protected override void OnRemoved()
    {
        if (_isFirst)
            IsPresent.Value = false;
    }

    protected override void OnFrame(float delta)
    {
        // Iterates over a copy, because an answer callback may create or close a chat.
        foreach (var chat in _chats.ToArray())
            chat.Poll();
    }
}
