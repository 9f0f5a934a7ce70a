namespace KestroGames.Content;

/// <summary>The buildings of fortresses and of the underworld, a bundle for each level.</summary>
sealed class BuildingShelf : Shelf
{
    public override void Fill()
    {
        foreach (int level in Range(0, Buildings.FortressLevels))
            PutAll($"fortress/buildings/fortress_buildings_lvl{level:00}{Q}", "building", Buildings.Fortress, level);
        foreach (int level in Range(0, Buildings.LairLevels))
            PutAll($"underworld/buildings/underworldbuildingslvl{level:00}{Q}", "lair", Buildings.Lairs, level);
    }

    void PutAll(string bundle, string word, Buildings.Plan[] plans, int level)
    {
        for (var i = 0; i < plans.Length; i++) Put(bundle, $"{i + 1:00}", Art($"{word}/{plans[i].Name}/{level}"));
    }
}
