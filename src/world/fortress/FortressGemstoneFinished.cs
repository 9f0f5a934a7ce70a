namespace KestroGames.PracticeWorld;

/// <summary>Brings up what the miners have found: something that is due to be unlocked, or else a gem.</summary>
sealed class FortressGemstoneFinished : Command
{
    /// <summary>Percent on a gem's strength, for a level of the mine and for a knight.</summary>
    const double MineBonus = 2, KnightBonus = 0.2;

    const int FirstLargeGem = 30;

    /// <summary>Of a legendary gem: it grows with every legendary item in the album.</summary>
    const double LegendaryChanceAnItem = 0.005, BestLegendaryChance = 0.25;

    public override void Run(Call call)
    {
        var me = call.Me;
        var own = call.Me.Fortress;
        call.Refuse(own.GemSearch == null);
        own.GemSearch.PayForRest(call, offered: call.Int(0));

        own.GemSearch = null;
        call.Reply("gemstonebackpackslot", Wire.Number(FindUnlock(me) ? 0 : StoreGem(me) + 1));
        me.Report(TaskType.MineGem);
    }

    static bool FindUnlock(Hero me)
    {
        bool isDeepEnough = me.Fortress.LevelOf(BuildingType.GemMine) >= Restrictions.GemMineLevelForUnderworld;
        bool deservesGrail = me.Character.Level >= Restrictions.HolyGrailMinLevel && me.Album.Found.Count >= Restrictions.HolyGrailCollectionAmount;
        return (isDeepEnough && me.Companions.HaveJoined && me.Unlocks.AddFirst(UnlockType.Underworld))
            || (deservesGrail && me.Unlocks.AddFirst(UnlockType.HolyGrail))
            || me.Dungeons.FindKeyInMine();
    }

    public static Item Dig(Hero me)
    {
        int knights = me.Membership.Guild?.Knights ?? me.Fortress.Knights;
        double percent = 100 + MineBonus * me.Fortress.LevelOf(BuildingType.GemMine) + KnightBonus * knights;
        var random = me.Realm.Random;
        int level = (int)(me.Loot.Level * percent / 100);
        double legendaryChance = Math.Min(BestLegendaryChance, LegendaryChanceAnItem * me.Album.Legendaries.Count);
        bool isLegendary = legendaryChance > 0 && random.NextDouble() < legendaryChance;
        return isLegendary ? Gems.Make(Gems.Legendary, level) : Gems.Any(random, me.Character.Class, level);
    }

    /// <returns>Its slot in the backpack.</returns>
    static int StoreGem(Hero me)
    {
        var gem = Gems.Appraised(Dig(me), me);
        int slot = Array.IndexOf(me.Bags.Backpack, null);
        me.Bags.Store(gem);
        me.Report(new ItemGained(gem));
        if (gem.Index >= FirstLargeGem) me.Achievements.Count(AchievementType.FortressJeweler);
        return slot;
    }
}
