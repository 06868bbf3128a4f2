namespace Ternalis;

/// <summary>How one offer stands.</summary>
public sealed class PopGiftItem
{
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

    /// <summary>When the offer began, by this device's clock.</summary>
    public DateTime firstTime;

    /// <summary>Hours.</summary>
    public double totalDuration;

    public bool isOpen;
    public bool isParchased_day;
    public bool isParchased_ever;
}
