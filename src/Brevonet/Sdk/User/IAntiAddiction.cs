using Diorama;
using Diorama.Ui;

namespace VyrSDK;

/// <summary>The notice about healthy gaming that some countries require. Implemented by the game.</summary>
public interface IAntiAddiction
{
    /// <param name="isTop">If false, the notice is at the bottom.</param>
    void InitAntiAddiction(UiNode parent, Area UIrect, bool isTop, float OffsetY);

    /// <param name="ContentCorlor">For example "#FFFFFF"; empty: white.</param>
    /// <param name="txtContent">Empty: the default text.</param>
    void ShowAntiAddiction(string ContentCorlor, string txtContent);

    void CloseAntiAddiction();
}
