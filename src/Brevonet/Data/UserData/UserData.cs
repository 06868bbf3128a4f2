/*
 * Gives the player's settings file its root object around the variables.
 */
namespace Brevonet;

public sealed class UserData
{
    public List<UserVariable>? UserDataList;
}
