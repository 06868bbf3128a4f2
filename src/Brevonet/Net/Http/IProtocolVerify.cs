namespace Brevonet;

public interface IProtocolVerify
{
    /// <returns>False to apply the framework's own rules.</returns>
    bool VerifyProtocolByRequestData(int protocolId, IRequesData? request);
}
