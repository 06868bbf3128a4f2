using Brevonet;
using Diorama.Ui;

namespace Ternalis;

internal static class FindPicture
{
    // What the player is looking for in this treasure hunt.
    public static void ShowFind(this Picture picture) => picture.SetSprite($"Collect{Activities.ModelCollectConfig.ModelType}", "common");
}
