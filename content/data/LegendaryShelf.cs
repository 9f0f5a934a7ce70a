namespace KestroGames.Content;

/// <summary>Blessings, mishaps, gems of fate and containers of the legendary dungeon.</summary>
sealed class LegendaryShelf : Shelf
{
    public override void Fill()
    {
        Put($"dot/buffs{Q}", $"buffs{Q}", Data(new
        {
            EmptyBuffSlot = Art("blessing/slot"), EmptyDebuffSlot = Art("mishap/slot"), Fallback = Art("blessing/slot"),
            Sprites = Range(1, Blessings.Helping).Select(number => Art($"blessing/{number}").As($"buff_{number}")).Concat(Range(1, Blessings.Hindering).Select(number => Art($"mishap/{number}").As($"debuff_{number}"))),
        }));
        Put($"dot/gemsoffate{Q}", $"gemsoffate{Q}", Data(new { GemsOfFate = Arts("fategem", FateGems.Count) }));
        foreach (int number in Containers.Numbers) Put($"container{Q}/c{number}{Q}", $"container{number}{Q}", Data(new { Sprites = Arts($"container/{number}/closed", $"container/{number}/open") }));
    }
}
