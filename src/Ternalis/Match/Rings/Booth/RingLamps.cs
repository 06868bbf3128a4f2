/*
 * Sets up a chain of lamps around the booth and animates their colour and size. Run sends a light
 * with a fading tail once round the chain. Lamps outside that light keep their usual look, or
 * blink while IsGolden is set. OnFrame works out each lamp anew from _age and the clock, so Run
 * can restart the light at any time.
 */
using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

public sealed class RingLamps : Component
{
    private const int Count = 48;
    private const float RunTime = 0.7f;
    private const float Tail = 0.22f; // fraction of the lamps that are lit while the light runs

    // The rounded rectangle on which the lamps stand, and its height.
    private const float HalfWidth = 8.78f, HalfDepth = 11.88f, Corner = 2.83f, Height = 0.4f;

    private static readonly Rgba Usual = Rgba.Hex("#FFC229");
    private static readonly Rgba Bright = Rgba.Hex("#FFFFFF");

    private readonly Figure[] _lamps = new Figure[Count];
    /// <summary>
    /// Starts as if a run had just ended, so no light runs before the first call of Run.
    /// </summary>
    private float _age = RunTime;

    public bool IsGolden { get; set; } // while the player has only one ring left

    public void Run() => _age = 0;

    protected override void OnAdded()
    {
        var model = Assets.Now<Model>("models/rings/lamp");
        var material = Assets.Now<Material>("materials/lamp");
        for (var i = 0; i < Count; i++)
        {
            var lamp = new Node("lamp", Node) { LocalPosition = PlaceOf(i / (float)Count) };
            _lamps[i] = lamp.Add(new Figure { Model = model, Material = material, Tint = Usual, CastsShadow = false });
        }
    }

    protected override void OnFrame(float delta)
    {
        _age += delta;
        // Runs on to 1 + Tail, so that the tail leaves the last lamp too. Halfway through, head is
        // 0.61 and lamps 19 to 29 are lit.
        var head = _age / RunTime * (1 + Tail);
        for (var i = 0; i < Count; i++)
        {
            var behind = head - i / (float)Count;
            // The running light takes precedence over blinking. The shift of half a period per
            // lamp makes neighbours blink in turn.
            var light = behind is >= 0 and < Tail ? 1 - behind / Tail : IsGolden ? 0.5f + 0.5f * MathF.Sin((float)Clock.Now * 6 + i * MathF.PI) : 0;
            _lamps[i].Tint = Rgba.Blend(Usual, Bright, light);
            _lamps[i].Node.LocalScale = new Vector3(1 + 0.35f * light);
        }
    }

    // Distributes the lamps evenly along the rounded rectangle.
    private static Vector3 PlaceOf(float share)
    {
        var (across, along, arc) = (2 * (HalfWidth - Corner), 2 * (HalfDepth - Corner), Corner * MathF.PI / 2);
        var way = share * 2 * (across + along + 2 * arc);
        // Uses up the way side by side, each followed by its corner. For a share of 0.25 the way
        // is 19.4: the first side takes 11.9 and its corner 4.4, so the lamp stands 3.1 along the
        // second side.
        for (var side = 0; ; side++)
        {
            var straight = side % 2 == 0 ? across : along;
            var (x, z) = (HalfWidth - Corner, HalfDepth - Corner);
            // Each side starts at the end of the previous corner.
            var (begin, ahead, middle) = (side % 4) switch
            {
                0 => (new Vector2(-x, -HalfDepth), new Vector2(1, 0), new Vector2(x, -z)),
                1 => (new Vector2(HalfWidth, -z), new Vector2(0, 1), new Vector2(x, z)),
                2 => (new Vector2(x, HalfDepth), new Vector2(-1, 0), new Vector2(-x, z)),
                _ => (new Vector2(-HalfWidth, z), new Vector2(0, -1), new Vector2(-x, -z)),
            };
            if (way <= straight)
                return At(begin + ahead * way);
            way -= straight;
            // The test of side ends the loop even if rounding leaves a rest after a full round.
            if (way <= arc || side >= 4)
            {
                var (sine, cosine) = MathF.SinCos(way / Corner);
                // Points away from the rectangle. The arc turns from this direction towards ahead,
                // and so meets the next side without a gap.
                var outwards = new Vector2(ahead.Y, -ahead.X);
                return At(middle + Corner * (outwards * cosine + ahead * sine));
            }
            way -= arc;
        }

        static Vector3 At(Vector2 place) => new(place.X, Height, place.Y);
    }
}
