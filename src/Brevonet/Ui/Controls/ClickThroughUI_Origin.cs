using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Hears of clicks on its element and passes them on to everything that lies below.</summary>
public sealed class ClickThroughUI_Origin : Component
{
    /// <summary>Shared: one of these below another mustn't pass the same click on again.</summary>
    private static readonly PerSession<bool> IsPassing = new(() => false);

    protected override void OnAdded()
    {
        if (Node is UiNode element)
            element.Clicked += PassOn;
    }

    private void PassOn()
    {
        if (IsPassing.Value)
            return;
        IsPassing.Value = true;
        var covers = new List<UiNode>();
        var pointer = Input.Pointer;
        while (UiRoot.At(pointer) is { } top)
        {
            covers.Add(top);
            top.Hit = false;
        }
        foreach (var element in covers)
            element.Hit = true;
        foreach (var element in covers.Where(element => element != Node))
            element.Click();
        IsPassing.Value = false;
    }
}
