/*
 * Collects a pack in memory and adds it to the content once the transfer has ended. The
 * constructor sends the request and gives Place to Open; Place waits for the call, and Read then
 * checks the file before it deciphers it.
 */
using Diorama.Net;

namespace Brevonet;

/// <summary>Downloads a pack. The address can also be a local path.</summary>
public class WebBundleOpenRequest : BundleOpenRequest
{
    private readonly MemoryStream _file = new();
    private readonly DownloadCheck? _check; // networks with a login page deliver that page instead of the pack
    private readonly WebCall _call;

    public WebBundleOpenRequest(string address) : this(Path.GetFileName(address), address, null) { }

    internal WebBundleOpenRequest(string packName, string address, DownloadCheck? check)
    {
        _check = check;
        _call = Web.Send(new WebRequest(address) { Receive = (_, piece) => _file.Write(piece.Span) });
        Opening = Open(packName, () => Place(packName));
    }

    public override bool IsError() => _call is { IsDone: true, Error: not null };

    /// <summary>
    /// With an expected size of 200, 50 received bytes give 0.25. Without a size the value stays 0
    /// until the call ends.
    /// </summary>
    public override float Progress() => _call.IsDone ? 1 : _check is { Size: > 0 and var size } ? Math.Min((float)_file.Length / size, 1) : 0;

    private protected virtual byte[] Decipher(byte[] file) => file;

    private async Task<string?> Place(string packName)
    {
        await _call.Done;
        if (IsError())
            return null;
        return await PackBooks.Current.Value.Content.AddBytes(packName, Read);
    }

    private byte[] Read()
    {
        // Writing has left the position at the end, where a check that reads on from there would
        // find nothing.
        _file.Position = 0;
        if (_check?.Accepts(_file) == false)
            throw new InvalidDataException("The file isn't the one that the list of packs describes.");
        return Decipher(_file.ToArray());
    }
}
