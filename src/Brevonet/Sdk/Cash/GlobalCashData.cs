/*
 * Holds the values shared by all games, stored through CashDataUtility.
 */
namespace VyrSDK;

public sealed class GlobalCashData
{
    public List<string> GameIsplayed = [];
    public string lastGameName = "";
    public string dev_id = "";
}
