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

    /// <summary>The default sound for buttons without their own.</summary>
    public static int PublicAudioId { get; set; }

    /// <summary>The initial product.</summary>
    public string GameKey { get => _gameKey; init => _gameKey = value; }

    /// <summary>The label for the price.</summary>
    public Label? PriceText { get; set; }

    /// <summary>Shown until the store returns a price.</summary>
    public string DefaultPrice { get; init; } = "";

    public string Title { get; private set; } = "";
    public string Des { get; private set; } = "";
    public string Price { get; private set; } = "";
    public string Currency { get; private set; } = "";

    private static IapManager Store => IapManager.Instance;

    /// <summary>Switches to another product.</summary>
    /// <param name="audioId">0: <see cref="PublicAudioId"/>.</param>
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
