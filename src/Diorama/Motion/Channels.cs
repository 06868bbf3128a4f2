namespace Diorama.Motion;

/// <summary>What a tween changes of its target. Two tweens of one target that share a channel exclude each other.</summary>
[Flags]
internal enum Channels
{
    None = 0,
    PlaceX = 1, PlaceY = 2, PlaceZ = 4, Place = PlaceX | PlaceY | PlaceZ,
    ScaleX = 8, ScaleY = 16, ScaleZ = 32, Scale = ScaleX | ScaleY | ScaleZ,
    Turn = 64, Opacity = 128, Tint = 256, Fill = 512, Value = 1024,
}
