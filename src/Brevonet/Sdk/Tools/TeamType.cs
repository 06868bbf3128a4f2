/*
 * Three choices numbered by position: Team3 is 0, not 3.
 */
namespace VyrSDK;

public enum TeamType
{
    Team3,
    Team4,
    Team5,
}
