using Diorama;
using Diorama.Ui;

namespace VyrSDK;

/// <summary>The notice about healthy gaming that some countries require. Implemented by the game.</summary>
public interface IAntiAddiction
{
    void InitAntiAddiction(UiNode parent, Area UIrect, bool isTop, float OffsetY);

    void ShowAntiAddiction(string ContentCorlor, string txtContent); // "#FFFFFF"; empty: white, and the default text

    void CloseAntiAddiction();
}
