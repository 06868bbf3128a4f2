/*
 * Shows a prop's icon, building the sprite's name from its id: prop_3001 for MAGNET.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis;

internal static class PropPicture
{
    public static void ShowProp(this Picture picture, PropType prop) => picture.SetSprite($"prop_{(int)prop}", UIAtlasName.UIAtlas_Prop);

    public static void ShowProp(this Picture picture, int id) => picture.ShowProp((PropType)id);
}
