using Diorama.Scenes;
using Diorama.Ui;
using VyrSDK;

namespace Brevonet;

/// <summary>Sells a product: shows the store's price and starts the purchase. Hidden if purchases are unavailable.</summary>
public sealed class IAPButton : Component
{
    private string _gameKey = "";
    private int _audioId;
    private bool _isShown;

    public static int PublicAudioId { get; set; } // for buttons without their own

    public string GameKey { get => _gameKey; init => _gameKey = value; }
    public Label? PriceText { get; set; }
    public string DefaultPrice { get; init; } = ""; // shown until the store returns a price

    public string Title { get; private set; } = "";
    public string Des { get; private set; } = "";
    public string Price { get; private set; } = "";
    public string Currency { get; private set; } = "";

    private static IapManager Store => IapManager.Instance;

    public void ResetIapBtnData(string gameKey, Label? priceText, int audioId)
    {
        if (!_isShown)
        {
            CLog.Warning("重设内购按钮无效，当前内购已经被隐藏");
            return;
        }
        if (gameKey == _gameKey)
        {
            CLog.Log($"设置的ID与已有的ID是一样的=[{gameKey}]");
            return;
        }
        (_gameKey, _audioId, PriceText) = (gameKey, audioId, priceText ?? PriceText);
        RefreshPrice();
    }

    protected override void OnEnabled() => (Store.IapImp ?? Store.IapProcedure)?.ReportPayShow([_gameKey]);

    protected override void OnStart()
    {
        _isShown = Store.ActiveIapProduct;
        if (!_isShown)
        {
            Node.Active = false;
            return;
        }
        RefreshPrice();
        if (Node is Button button)
            button.Clicked += Buy;
        else
            CLog.Error("内购按钮获取失败");
    }

    private void RefreshPrice()
    {
        (_, Title, Des, Price, Currency) = Store.GetProductInfo_Override(_gameKey);
        if (PriceText.OrNull() is { } text)
            text.Text = Price.Length == 0 ? DefaultPrice : Currency + Price;
    }

    private void Buy()
    {
        if ((_audioId == 0 ? PublicAudioId : _audioId) is var sound and not 0)
            UIAudioManager.Instance.Play(sound);
        if (Store.IapImp is { } procedure)
            procedure.RequestBuyProduct(_gameKey, "", first: false, second: false);
        else
            Store.BuyByKey?.Invoke(_gameKey);
    }
}
