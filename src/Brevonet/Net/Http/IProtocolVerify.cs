namespace Brevonet;

public interface IProtocolVerify
{
    /// <returns>False: the framework's own rules decide.</returns>
    bool VerifyProtocolByRequestData(int protocolId, IRequesData? request);
}
