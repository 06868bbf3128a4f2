/*
 * Pairs a guide's id with a count; CashData looks it up.
 */
namespace VyrSDK;

public sealed class GuideCashData
{
    public int guideId;
    public int count;
}
