namespace Brevonet;

public interface IProtocolVerify
{
    bool VerifyProtocolByRequestData(int protocolId, IRequesData? request); // false: the framework's own rules apply
}
