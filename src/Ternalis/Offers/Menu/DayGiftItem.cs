namespace Ternalis.UI.MineGameMain;

public sealed class DayGiftItem : GiftMenuItem;
