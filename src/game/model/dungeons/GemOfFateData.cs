/*
 * Joins a gem of fate with its positive and negative effects and their values.
 */
namespace KestroGames.Varnquist.Models;

public readonly record struct GemOfFateData(DungeonGemOfFate Type, DungeonGemOfFateEffect PositiveEffect, int PositiveValue,
    DungeonGemOfFateEffect NegativeEffect, int NegativeValue, DungeonGemOfFateGenerationEffect GenEffect);
