/*
 * Carries a response body from a background read to the game through a bounded channel. Read fills
 * the channel and owns the response, which it disposes of at the end, while TryTake empties it
 * without waiting.
 */
using System.Threading.Channels;

namespace Diorama.Net;

internal sealed class NetworkArrival(HttpResponseMessage response) : IArrival
{
    private const int PiecesAhead = 1024; // then reading pauses until the game takes some

    private readonly Channel<ReadOnlyMemory<byte>> _pieces = Channel.CreateBounded<ReadOnlyMemory<byte>>(PiecesAhead);

    /// <summary>
    /// Becomes true only once the writer has finished and the last piece has been taken.
    /// </summary>
    public bool IsOver => _pieces.Reader.Completion.IsCompleted;
    public string? Error => _pieces.Reader.Completion.Exception?.InnerException?.Message;

    public bool TryTake(out ReadOnlyMemory<byte> piece) => _pieces.Reader.TryRead(out piece);

    public async Task Read(CancellationToken abort)
    {
        using (response)
        {
            try
            {
                await using var stream = await response.Content.ReadAsStreamAsync(abort);
                while (true)
                {
                    // Queued pieces point into their buffer, so each read needs a new one.
                    var buffer = new byte[WebClient.PieceSize];
                    var length = await stream.ReadAsync(buffer, abort);
                    if (length == 0)
                        break;
                    await _pieces.Writer.WriteAsync(buffer.AsMemory(0, length), abort);
                }
                _pieces.Writer.Complete();
            }
            catch (Exception error)
            {
                _pieces.Writer.Complete(error);
            }
        }
    }
}
