namespace Diorama.Net;

/// <summary>The response of a host inside the program, spread over frames like a real download.</summary>
internal sealed class ServedArrival(WebReply reply) : IArrival
{
    private int _next;
    private int _frameEnd;
    private long _frame;

    public bool IsOver => _next == reply.Body.Length;
    public string? Error => reply.Length > reply.Body.Length ? "The connection broke off." : null;

    public bool TryTake(out ReadOnlyMemory<byte> piece)
    {
        if (_frame != Clock.Frame)
            (_frame, _frameEnd) = (Clock.Frame, (int)Math.Min((long)_next + reply.BytesPerFrame, reply.Body.Length));
        piece = reply.Body.AsMemory(_next, Math.Min(WebClient.PieceSize, _frameEnd - _next));
        _next += piece.Length;
        return piece.Length > 0;
    }
}
