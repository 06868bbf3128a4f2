namespace Diorama.Motion;

internal static class Easing
{
    private const float Overshoot = 1.70158f;

    // Maps a share of the time to a share of the way, which may overshoot.
    public static float Apply(Ease ease, float share) => ease switch
    {
        Ease.InQuad => In(2, share),
        Ease.OutQuad => Out(2, share),
        Ease.InOutQuad => InOut(2, share),
        Ease.InCubic => In(3, share),
        Ease.OutCubic => Out(3, share),
        Ease.InQuint => In(5, share),
        Ease.OutQuint => Out(5, share),
        Ease.InOutQuint => InOut(5, share),
        Ease.InOutSine => (1 - MathF.Cos(share * MathF.PI)) / 2,
        Ease.InBack => Back(share),
        Ease.OutBack => 1 - Back(1 - share),
        Ease.OutBounce => Bounce(share),
        _ => share,
    };

    private static float In(int power, float share)
    {
        var way = share;
        for (var i = 1; i < power; i++)
            way *= share;
        return way;
    }

    private static float Out(int power, float share) => 1 - In(power, 1 - share);

    private static float InOut(int power, float share) => share < 0.5f ? In(power, share * 2) / 2 : 1 - In(power, 2 - share * 2) / 2;

    private static float Back(float share) => share * share * ((Overshoot + 1) * share - Overshoot);

    // A fall and three bounces, each half as long and a quarter as high as the one before.
    private static float Bounce(float share)
    {
        const float gravity = 121 / 16f;
        var (middle, height) = share switch
        {
            < 4 / 11f => (0, 0f),
            < 8 / 11f => (6 / 11f, 3 / 4f),
            < 10 / 11f => (9 / 11f, 15 / 16f),
            _ => (21 / 22f, 63 / 64f),
        };
        return gravity * (share - middle) * (share - middle) + height;
    }
}
