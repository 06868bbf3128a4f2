using Diorama;
using Diorama.Ui;

namespace VyrSDK;

/// <summary>The notice about healthy play that some countries ask for. The game brings it.</summary>
public interface IAntiAddiction
{
    /// <param name="isTop">Else at the bottom.</param>
    void InitAntiAddiction(UiNode parent, Area UIrect, bool isTop, float OffsetY);

    /// <param name="ContentCorlor">Like "#FFFFFF"; empty: white.</param>
    /// <param name="txtContent">Empty: the usual text.</param>
    void ShowAntiAddiction(string ContentCorlor, string txtContent);

    void CloseAntiAddiction();
}
