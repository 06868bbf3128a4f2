/*
 * Shows one offer of the festival's shop and carries out the exchange. setExchangeData has to come
 * first, since drawing and clicks need the row and its award. A click leads through Pay to the
 * award, the stored count, a message, a redraw and the report; if payment fails, none of these
 * happen. The counts live in ExchangeModel, so RefreshView is enough to bring an item up to date.
 */
using System.Globalization;
using Brevonet;
using Diorama.Ui;
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Ternalis.UI.MineGameMain;

public sealed class ExchangePropItem : BaseItem
{
    private ExchangeConfig _row = null!;
    private PropsConfig _award = null!;

    public Action<ExchangePropItem>? onClick { get; set; }

    private static ExchangeModel Exchanges => Models.Get<ExchangeModel>();

    /// <summary>
    /// Worked out at each read, so it changes as soon as an exchange is stored: with a limit of 3,
    /// a count of 2 is open and 3 is sold out.
    /// </summary>
    private bool IsOpen => Exchanges.GetProductExchangeTimes(_row.ExchangeID) < _row.ExchangeMax;

    public override void OnInitialized()
    {
        Get<Button>("Button").AddClick(OnExchangeClick);
        // The lambda reads the fields when pressed, so it can be added before there is a row and
        // follows later changes of the row.
        Get<Button>("BtnTips").AddClick(() => GameHelper.ShowExchangeDescribe(_row, _award));
    }

    /// <summary>
    /// The award must be in the prop table; with null, RefreshView would throw at its type. Can be
    /// called again to show another row.
    /// </summary>
    public void setExchangeData(ExchangeConfig row)
    {
        (_row, _award) = (row, PropConfigManager.Instance.GetPropConfigByID(row.AwardPropID)!);
        RefreshView();
    }

    public void RefreshView()
    {
        var isCoupon = _award.type == (int)GoldsType.Coupon;
        // Both icons are set each time, because the item may have shown the other kind of award
        // before.
        Get("PropIcon").Active = Get("PropCount").Active = !isCoupon;
        Get("CouponIcon").Active = isCoupon;
        if (isCoupon)
            Get<Label>("Discount").Text = GameHelper.DescribeDiscount(_award);
        else
            Get<Picture>("PropIcon").ShowProp(_award.id);
        Get<Label>("PropCount").Text = _row.AwardText;

        Get<Label>("ExchangeCount").Text = $"{Exchanges.GetProductExchangeTimes(_row.ExchangeID)}/{_row.ExchangeMax}";
        sceneObject.State("Offer")!.Page = IsOpen ? "open" : "sold";
        Get<Button>("Button").Interactable = IsOpen;
        Get<Picture>("CostPropIcon").ShowProp(_row.CostPropID);
        Get<Label>("CostPropCount").Text = $"{_row.CostPropCount}";
        Get("BtnTips").Active = _row.AwardPropDescribe.Length > 0;
    }

    private void OnExchangeClick()
    {
        // Runs before the payment, so the listener also hears of clicks that end in a refusal.
        onClick?.Invoke(this);
        // Read before the exchange is stored, because the report gets the earlier count: 0 for the
        // first exchange.
        var times = Exchanges.GetProductExchangeTimes(_row.ExchangeID);
        if (!Pay())
            return;
        Sounds.Play(AudioParams.AUDIO_GET_REWORD);
        _row.Award.Give();
        // Stored before the message and the redraw, so that both find the new count and the last
        // exchange shows as sold.
        Exchanges.StorageExchangeProduct(_row.ExchangeID);
        FestivalMessages.Exchanged.Send(_row);
        RefreshView();
        Report(times);
    }

    /// <summary>
    /// Takes coins through CoinChange and other props through UseProp, and returns whether that
    /// worked. A toast explains a refusal for coins and firecrackers; for other props there is just
    /// the result.
    /// </summary>
    private bool Pay()
    {
        var isPaid = _row.CostPropID == (int)PropType.Coin ? Player.CoinChange(false, _row.CostPropCount) : Player.UseProp(_row.CostPropID, _row.CostPropCount);
        if (!isPaid && _row.CostPropID == (int)PropType.Coin)
            Toast.Instance.Refuse("Lack of gold");
        else if (!isPaid && _row.CostPropID == GameHelper.FestivalProp)
            Toast.Instance.Refuse("Not enough firecrackers");
        return isPaid;
    }

    private void Report(int times)
    {
        var record = ReportManager.Instance.GetNewReportJsonData<activity_reward>();
        record.game_name = "Ternalis";
        record.activity_name = "springFestival";
        record.activity_mode = "exchangeProp";
        // The invariant culture keeps the id's format independent of the device's language.
        record.activity_param = _row.ExchangeID.ToString(CultureInfo.InvariantCulture);
        record.activity_step_old = times;
        ReportManager.Instance.NewReport_activity_reward(record);
    }
}
