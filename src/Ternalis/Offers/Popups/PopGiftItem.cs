namespace Ternalis;

/// <summary>How one offer stands. All times are those of this device's clock.</summary>
public sealed class PopGiftItem
{
    /// <summary>Offers of this priority and above can be bought once.</summary>
    private const int OnlyOnce = 5;

    public BundleType ID;
    public BundleMainType bundleMainType;
    public string productID = "";

    /// <summary>How often it was shown on the day of <see cref="firstTime"/>.</summary>
    public int count;

    /// <summary>Times a day; below 0: as often as it likes.</summary>
    public int countMax;

    /// <summary>The same once it has been bought.</summary>
    public int countMax_Purchased;

    /// <summary>0 goes first.</summary>
    public int level;

    public int startLevel;
    public int UsePropCount;
    public int TotalPropCount;

    /// <summary>When the offer began.</summary>
    public DateTime firstTime;

    /// <summary>Hours.</summary>
    public double totalDuration;

    public bool isOpen;
    public bool isParchased_day;
    public bool isParchased_ever;

    /// <summary>An offer that has not been made yet.</summary>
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

    /// <summary>It may be made today, once more. A new day counts anew.</summary>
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

    /// <summary>The player has got it.</summary>
    public void Close()
    {
        isOpen = false;
        isParchased_day = isParchased_ever = true;
    }
}
