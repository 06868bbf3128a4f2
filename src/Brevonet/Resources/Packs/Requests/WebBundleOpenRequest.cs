using Diorama.Net;

namespace Brevonet;

/// <summary>Fetches a pack from an address, which may be a path of this machine.</summary>
public class WebBundleOpenRequest : BundleOpenRequest
{
    private readonly WebCall _call;

    public WebBundleOpenRequest(string address) : this(Path.GetFileName(address), address) { }

    internal WebBundleOpenRequest(string packName, string address)
    {
        _call = Web.Send(new WebRequest(address));
        Opening = Open(packName, async () =>
        {
            await _call.Done;
            return IsError() ? null : PackContent.Add(packName, Decipher(_call.Body));
        });
    }

    public override bool IsError() => _call is { IsDone: true, Error: not null };

    public override float Progress() => _call.IsDone ? 1 : 0;

    private protected virtual byte[] Decipher(byte[] file) => file;
}
