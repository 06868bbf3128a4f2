/*
 * Names two choices, whose default values are HttpServer and local.
 */
namespace Brevonet;

public enum ServerType
{
    HttpServer,
    Socket,
}

public enum UserType
{
    local,
    Server,
}
