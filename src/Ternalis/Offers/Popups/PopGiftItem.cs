namespace Ternalis;

/// <summary>The state of an offer. All times are on the device's clock.</summary>
public sealed class PopGiftItem
{
    // Offers with this priority number or a higher one can be bought once.
    private const int OnlyOnce = 5;

    public BundleType ID;
    public BundleMainType bundleMainType;
    public string productID = "";

    /// <summary>Times shown on the day of <see cref="firstTime"/>.</summary>
    public int count;

    /// <summary>Maximum times a day; below 0: unlimited.</summary>
    public int countMax;

    /// <summary>The same limit after a purchase.</summary>
    public int countMax_Purchased;

    /// <summary>Priority; 0 comes first.</summary>
    public int level;

    public int startLevel;
    public int UsePropCount;
    public int TotalPropCount;

    /// <summary>Start of the offer.</summary>
    public DateTime firstTime;

    /// <summary>Hours.</summary>
    public double totalDuration;

    public bool isOpen;
    public bool isParchased_day;
    public bool isParchased_ever;

    /// <summary>Creates the state of an offer that hasn't been shown yet.</summary>
    public static PopGiftItem Of(PopBundleConfig row, DateTime now) => new()
    {
        ID = (BundleType)row.ID,
        bundleMainType = (BundleMainType)row.BundleMainType,
        productID = row.ProductID,
        countMax = row.CountMax,
        countMax_Purchased = row.CountMaxParchased,
        level = row.Level,
        startLevel = row.StartLevel,
        UsePropCount = row.UsePropCount,
        TotalPropCount = row.TotalPropCount,
        firstTime = now,
        totalDuration = row.Time,
    };

    /// <summary>True if the offer may be shown once more today. A new day resets the count.</summary>
    public bool MayCome(DateTime now)
    {
        if (GameDay.Of(firstTime) != GameDay.Of(now))
        {
            count = 0;
            isOpen = isParchased_day = false;
        }
        if (isParchased_ever)
            countMax = countMax_Purchased;
        return !(isParchased_ever && level >= OnlyOnce) && (countMax < 0 || count < countMax);
    }

    /// <summary>Closes the offer after a purchase.</summary>
    public void Close()
    {
        isOpen = false;
        isParchased_day = isParchased_ever = true;
    }
}
