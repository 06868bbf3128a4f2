namespace Diorama.Motion;

// A new tween ends older ones with the same target and channel.
[Flags]
internal enum Channels
{
    None = 0,
    PlaceX = 1, PlaceY = 2, PlaceZ = 4, Place = PlaceX | PlaceY | PlaceZ,
    ScaleX = 8, ScaleY = 16, ScaleZ = 32, Scale = ScaleX | ScaleY | ScaleZ,
    Turn = 64, Opacity = 128, Tint = 256, Fill = 512, Value = 1024,
}
