using System.Threading.Channels;

namespace Diorama.Net;

/// <summary>A response from the network. It is read in the background, and pauses if the game doesn't take the data.</summary>
internal sealed class NetworkArrival(HttpResponseMessage response) : IArrival
{
    private const int PiecesAhead = 1024;

    private readonly Channel<ReadOnlyMemory<byte>> _pieces = Channel.CreateBounded<ReadOnlyMemory<byte>>(PiecesAhead);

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
