namespace Ternalis;

/// <summary>The state of an offer. All times are on the device's clock.</summary>
public sealed class PopGiftItem
{
    // Offers with this priority number or a higher one can be bought once.
    private const int OnlyOnce = 5;

    public BundleType ID;
    public BundleMainType bundleMainType;
    public string productID = "";
    public int count; // times shown on the day of firstTime
    public int countMax; // a day; below 0: unlimited
    public int countMax_Purchased; // the same after a purchase
    public int level; // priority; 0 comes first
    public int startLevel;
    public int UsePropCount;
    public int TotalPropCount;
    public DateTime firstTime; // start of the offer
    public double totalDuration; // hours
    public bool isOpen;
    public bool isParchased_day;
    public bool isParchased_ever;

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

    public void Close()
    {
        isOpen = false;
        isParchased_day = isParchased_ever = true;
    }
}
