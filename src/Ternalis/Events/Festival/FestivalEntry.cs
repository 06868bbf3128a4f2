/*
 * Describes the festival's entry and opens ExchangeUI from it. Text and News are worked out anew
 * on each read, so the countdown and the mark follow the clock and the exchange table without
 * stored state.
 */
namespace Ternalis.UI.MineGameMain;

internal sealed class FestivalEntry : RoundEntry
{
    public override HomePlace Place => HomePlace.Right;

    public override int Order => 3;

    public override string Name => "Festival";

    public override string Icon => "prop/prop_2005";

    public override string Text => Festival is { } festival ? TimeUtil.CheckCurrentTimeInTimeArea(festival.StartTimeStamp, festival.EndTimeStamp).Left ?? "" : "";

    /// <summary>
    /// A flag rather than a count: several possible exchanges still give 1.
    /// </summary>
    public override int News => ExchangeConfigManager.Instance.GetCanExchangeConfigByCostProp(GameHelper.FestivalProp, ExchangeChannel.Currency) is null ? 0 : 1;

    public override bool IsDue => ExchangeModel.IsOpen;

    private static ActivityConfig? Festival => ActivityConfigManager.Instance.Festival;

    public override void Open() => ExchangeUI.Open();
}
