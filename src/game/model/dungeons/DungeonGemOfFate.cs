/*
 * Numbers the gems of fate from 1 to 23, with 0 for none, which is also the default; GemOfFateData
 * pairs a number with its effects.
 */
namespace KestroGames.Varnquist.DungeonModel;

public enum DungeonGemOfFate
{
    None = 0,
    GemOfFate1 = 1,
    GemOfFate2 = 2,
    GemOfFate3 = 3,
    GemOfFate4 = 4,
    GemOfFate5 = 5,
    GemOfFate6 = 6,
    GemOfFate7 = 7,
    GemOfFate8 = 8,
    GemOfFate9 = 9,
    GemOfFate10 = 10,
    GemOfFate11 = 11,
    GemOfFate12 = 12,
    GemOfFate13 = 13,
    GemOfFate14 = 14,
    GemOfFate15 = 15,
    GemOfFate16 = 16,
    GemOfFate17 = 17,
    GemOfFate18 = 18,
    GemOfFate19 = 19,
    GemOfFate20 = 20,
    GemOfFate21 = 21,
    GemOfFate22 = 22,
    GemOfFate23 = 23,
}
