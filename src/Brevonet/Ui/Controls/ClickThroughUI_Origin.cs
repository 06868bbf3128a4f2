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
        foreach (var element in UiRoot.AllAt(Input.Pointer).Where(element => element != Node))
            element.Click();
        IsPassing.Value = false;
    }
}
