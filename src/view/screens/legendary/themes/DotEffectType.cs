/*
 * Names the kinds of effect that a DotEffectDefinition can have, None being its default. The
 * numbers are written out, so a kind added in between doesn't shift the others.
 */
namespace KestroGames.Varnquist.View.Components;

public enum DotEffectType
{
    None = 0,
    Snow = 1,
    CandleGlowOrange = 2,
    CandleGlowRed = 3,
    ChristmasLights = 4,
    IcePillar = 5,
    AlternatingLightA = 6,
    AlternatingLightB = 7,
    CookieCrumbles = 8,
    CandleGlowBlue = 9,
    Rain = 10,
    WaftsOfMist = 11,
    GreenWaftsOfMist = 12,
    GoldSparklesTPose = 13,
    GoldSparklesOnSides = 14,
    GodRays = 15,
    Fire = 16,
    CandleGlowWhite = 17,
    RotatingGodRays = 18,
    LensFlare = 19,
    Skeleton = 20,
}
