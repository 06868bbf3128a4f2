/*
 * Picks the content server, but only where the country code is Home.
 */
namespace VyrSDK;

public enum CdnType
{
    Old,
    New,
}
