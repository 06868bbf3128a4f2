using Brevonet;
using Diorama.Ui;

namespace Ternalis;

internal static class FindPicture
{
    /// <summary>Shows what the player is looking for in this treasure hunt.</summary>
    public static void ShowFind(this Picture picture) => picture.SetSprite($"Collect{Activities.ModelCollectConfig.ModelType}", "common");
}
