using Brevonet;

namespace Ternalis;

/// <summary>Announces the moments at which the game may show something in between.</summary>
public sealed class MoudleManager : BaseInstance<MoudleManager>
{
    public void CallEvent(NOTFICTION moment) => MsgDispatcher.SendMessage($"{moment}");
}
