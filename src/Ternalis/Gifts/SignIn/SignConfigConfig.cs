/*
 * Describes the gift of one sign-in day and turns its text fields into a Reward.
 */
using System.Globalization;
using Brevonet;

namespace Ternalis;

public sealed class SignConfigConfig : BaseConfig
{
    public int id;
    public string AwardID = "";
    public string Count = ""; // for lives: hours without limit

    /// <summary>
    /// For lives, a Count of "1.5" gives 90 minutes; for other props it must be a whole number.
    /// </summary>
    public Reward Gift => AwardID == $"{(int)PropType.HP}"
        ? new(PropType.HP, 0, TimeSpan.FromHours(double.Parse(Count, CultureInfo.InvariantCulture)))
        : new((PropType)int.Parse(AwardID, CultureInfo.InvariantCulture), int.Parse(Count, CultureInfo.InvariantCulture));

    public override object UniqueID => id;
}
