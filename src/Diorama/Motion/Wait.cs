#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Motion;

public static class Wait
{
    public static Task Frame(CancellationToken stop = default, TimeKind time = TimeKind.Game) => throw new NotImplementedException();
    public static Task FrameEnd(CancellationToken stop = default) => throw new NotImplementedException();
    public static Task Seconds(float seconds, TimeKind time = TimeKind.Game, CancellationToken stop = default) => throw new NotImplementedException();
    public static Task Until(Func<bool> test, CancellationToken stop = default, TimeKind time = TimeKind.Game) => throw new NotImplementedException();
}
