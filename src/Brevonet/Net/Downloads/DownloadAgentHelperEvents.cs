/*
 * Carries what a download helper reports to its agent: bytes to write, progress, completion or an
 * error. The Create methods for bytes and lengths throw a BrevonetException for values that can't
 * be used, so listeners needn't check them again. Clear empties the values, so copy what is needed
 * after that.
 */
namespace Brevonet;

public sealed class DownloadAgentHelperUpdateBytesEventArgs : BrevonetEventArgs
{
    private byte[] _bytes = [];

    public int Offset { get; private set; }
    public int Length { get; private set; }

    public static DownloadAgentHelperUpdateBytesEventArgs Create(byte[]? bytes, int offset, int length)
    {
        const string Caller = "Create DownloadAgentHelperUpdateBytesEventArgs: ";
        if (bytes is null)
            throw new BrevonetException(Caller + "Bytes is invalid.");
        // This refuses an empty array too, because offset 0 isn't below its length 0.
        if (offset < 0 || offset >= bytes.Length)
            throw new BrevonetException(Caller + "Offset is invalid.");
        // Subtracts instead of adding offset and length, which could overflow. With 10 bytes and
        // offset 4, a length from 1 to 6 is accepted.
        if (length <= 0 || length > bytes.Length - offset)
            throw new BrevonetException(Caller + "Length is invalid.");
        return new() { _bytes = bytes, Offset = offset, Length = length };
    }

    /// <summary>
    /// The whole array as it was passed to Create, not a copy; the event's bytes are the Length
    /// bytes from Offset.
    /// </summary>
    public byte[] GetBytes() => _bytes;

    public override void Clear() => (_bytes, Offset, Length) = ([], 0, 0);
}

public sealed class DownloadAgentHelperUpdateLengthEventArgs : BrevonetEventArgs
{
    public int DeltaLength { get; private set; }

    public static DownloadAgentHelperUpdateLengthEventArgs Create(int deltaLength) => deltaLength > 0
        ? new() { DeltaLength = deltaLength }
        : throw new BrevonetException("Create DownloadAgentHelperUpdateLengthEventArgs: Delta length is invalid.");

    public override void Clear() => DeltaLength = 0;
}

public sealed class DownloadAgentHelperCompleteEventArgs : BrevonetEventArgs
{
    public int Length { get; private set; }

    /// <summary>
    /// Zero is accepted, unlike for a progress event, so that an empty file can be completed.
    /// </summary>
    public static DownloadAgentHelperCompleteEventArgs Create(int length) => length >= 0
        ? new() { Length = length }
        : throw new BrevonetException("DownloadAgentHelperCompleteEventArgs下载的长度是无效的");

    public override void Clear() => Length = 0;
}

public sealed class DownloadAgentHelperErrorEventArgs : BrevonetEventArgs
{
    /// <summary>
    /// DownloadAgent deletes its partial file if this is true.
    /// </summary>
    public bool DeleteDownloading { get; private set; } // the partial file
    public string ErrorMessage { get; private set; } = "";

    public static DownloadAgentHelperErrorEventArgs Create(bool deleteDownloading, string errorMessage) =>
        new() { DeleteDownloading = deleteDownloading, ErrorMessage = errorMessage };

    public override void Clear() => (DeleteDownloading, ErrorMessage) = (false, "");
}
