/*
 * Turns the elapsed share of a movement into the share of the way covered. The shapes are written
 * once as In curves; At picks the family and mirrors its curve for Out and InOut. Between the ends
 * a result may leave 0 to 1, as Back dips below zero.
 */
namespace KestroGames.Engine;

/// <summary>How far a movement is after a part of its time.</summary>
public static class Eases
{
    const float Overshoot = 1.70158f;

    /// <param name="part">0 to 1; the ends are exact.</param>
    public static float At(Ease ease, float part)
    {
        if (part <= 0) return 0;
        if (part >= 1) return 1;
        if (ease == Ease.Linear) return part;
        // Every family has In, Out and InOut in this order.
        var (family, way) = Math.DivRem((int)ease - 1, 3);
        // With ease value 5, DivRem(4, 3) gives family 1 and way 1, so Out: the In curve mirrored
        // from the end. InOut joins two half-sized copies at 0.5.
        return way switch
        {
            0 => In(family, part),
            1 => 1 - In(family, 1 - part),
            _ => part < 0.5f ? In(family, part * 2, both: true) / 2 : 1 - In(family, 2 - part * 2, both: true) / 2,
        };
    }

    static float In(int family, float t, bool both = false) => ((Ease)(family * 3 + 1)) switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InQuint => t * t * t * t * t,
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.InCirc => 1 - MathF.Sqrt(1 - t * t),
        Ease.InBack => Back(t, both ? Overshoot * 1.525f : Overshoot),
        _ => 1 - Bounce(1 - t),
    };

    static float Back(float t, float overshoot) => t * t * ((overshoot + 1) * t - overshoot);

    static float Bounce(float t)
    {
        const float Steep = 7.5625f, Width = 2.75f;
        if (t < 1 / Width) return Steep * t * t;
        // The parabolas touch 1 where they meet: at t = 2 / Width the second gives 0.25 + 0.75.
        var (middle, floor) = t < 2 / Width ? (1.5f, 0.75f) : t < 2.5f / Width ? (2.25f, 0.9375f) : (2.625f, 0.984375f);
        t -= middle / Width;
        return Steep * t * t + floor;
    }
}
