namespace KestroGames.PracticeWorld;

/// <summary>What any floor of a dungeon pays.</summary>
static class FloorPrize
{
    /// <summary>Minutes of questing that it is worth.</summary>
    const int Worth = 60;

    public static Spoils For(Hero me, int enemyLevel, bool hasItem, bool hasEpic) => new(Won: true)
    {
        Coins = (long)(Worth * Balance.QuestMinuteCoins(enemyLevel)),
        Experience = Worth * Balance.QuestMinuteExperience(enemyLevel),
        Item = hasEpic ? me.Loot.Epic() : hasItem ? me.Loot.Equipment() : null,
    };
}
