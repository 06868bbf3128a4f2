using Ternalis;
using Ternalis.UI.MainMenu;

namespace CommonGameModule.Debugger;

internal sealed class ShopSamples : WindowSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("BuyPropUI", static () => BuyPropUI.Open(PropType.Thunder, inLevel: false)),
    ];
}
