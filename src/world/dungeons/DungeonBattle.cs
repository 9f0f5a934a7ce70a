namespace KestroGames.PracticeWorld;

/// <summary>A fight for the next floor of a classic dungeon.</summary>
abstract class DungeonBattle : Command
{
    /// <summary>Minutes of questing that a floor is worth.</summary>
    const int Worth = 60;

    /// <summary>How many heroes' life an enemy has who faces the companions too, or who keeps his wounds from day to day.</summary>
    const int Lives = 5;

    /// <summary>Of the experience that the enemy's level takes. A hero wins about three floors a level.</summary>
    const double ShareOfLevel = 0.06, StormShareOfLevel = 0.03, CampShareOfLevel = 0.5;

    /// <summary>The camp's strength, beside that of other dungeons.</summary>
    const double Mercy = 0.8;

    /// <summary>
    /// Of the camp's gold and experience, for who pays a mushroom instead of waiting. Nobody there is strong enough to stop him, and ten full
    /// prizes at once would outdo his first days.
    /// </summary>
    const double HastyShare = 0.1;

    /// <summary>Takes the mushroom for impatience, if there is any, and starts the next wait.</summary>
    protected static void FightAfterWait(Call call, Dungeon dungeon, bool pays)
    {
        call.Refuse(!DungeonKeys.Exists(dungeon) || dungeon == Dungeon.Portal);
        bool isHasty = dungeon == Dungeon.Camp && call.Me.Dungeons.NextFight > call.Now;
        call.PayForWait(pays ? SkipFlag.Paid : SkipFlag.None, call.Me.Dungeons.NextFight);
        call.Me.Dungeons.NextFight = call.Now + Balance.Hour;
        Fight(call, dungeon, isHasty ? HastyShare : 1);
        call.Me.Report(dungeon == Dungeon.Camp ? TaskType.TrainingDungeonFight : TaskType.DungeonFightNormal);
    }

    /// <returns>The last duel.</returns>
    protected static Duel Fight(Call call, Dungeon dungeon, double share = 1)
    {
        var me = call.Me;
        int floor = call.Me.Dungeons.FloorsWon(dungeon);
        call.Refuse(!me.Dungeons.HasEnemy(dungeon));
        call.Refuse((dungeon.HasItem(floor) || dungeon.HasEpic(floor)) && me.Bags.IsFull, Bags.NoRoom);

        var chain = new Chain([.. dungeon.HasCompanions ? me.Companions.Fighters : [], me.Fighter], [EnemyOf(me, dungeon, floor)], call.Random);
        var spoils = chain.LeftWon ? Prize(me, dungeon, floor, share) : new Spoils(Won: false);
        me.Dungeons.SetFloorsWon(dungeon, chain.LeftWon ? floor + 1 : floor);
        call.Give(spoils);
        me.Dungeons.FindKeyAfterFight();
        call.ReplyBattle(new Battle(dungeon.FightType, chain, spoils) { Place = dungeon.Ground, Level = floor + 1 }, dungeon.Type);
        return chain.Duels[^1];
    }

    static Fighter EnemyOf(Hero me, Dungeon dungeon, int floor)
    {
        int monster = dungeon.MonsterOn(floor);
        int level = dungeon.LevelOn(floor);
        double strength = Dungeon.StrengthOn(floor);
        var enemy = monster == Dungeon.Mirror ? MirrorOf(me.Fighter, level, strength)
            : dungeon == Dungeon.Camp ? SparringPartner(me.Fighter, monster, level, strength)
            : Foes.Monster(monster, level, strength).OfElement(dungeon.ElementOn(floor));
        if (dungeon.HasCompanions || dungeon == Dungeon.Portal) enemy = enemy with { Life = enemy.Life * Lives };
        return dungeon == Dungeon.Portal ? enemy with { Wounds = (long)(enemy.Life * me.Dungeons.DemonWounds) } : enemy;
    }

    /// <summary>No stronger than the hero, whatever level is written on him.</summary>
    static Fighter SparringPartner(Fighter hero, int monster, int level, double strength) =>
        Foes.MonsterFor(hero with { Level = Math.Min(level, hero.Level) }, monster, strength * Mercy) with { Level = level };

    /// <summary>The client knows him by the id 0.</summary>
    static Fighter MirrorOf(Fighter hero, int level, double strength) => Foes.Typical(hero.Class, level, strength) with
    {
        Name = hero.Name,
        Race = hero.Race,
        Gender = hero.Gender,
        Face = hero.Face,
        Weapon = hero.Weapon,
        Second = hero.Second,
    };

    /// <summary>An hour of quests, or a good share of a level where that is more. A demon's prize is the life that he leaves behind.</summary>
    static Spoils Prize(Hero me, Dungeon dungeon, int floor, double share)
    {
        if (dungeon == Dungeon.Portal) return new Spoils(Won: true);
        int level = dungeon.LevelOn(floor);
        double ofLevel = Balance.ExperienceFor(level) * (dungeon == Dungeon.Camp ? CampShareOfLevel : dungeon.IsStorm ? StormShareOfLevel : ShareOfLevel);
        return new Spoils(Won: true)
        {
            Coins = (long)(Worth * Balance.QuestMinuteCoins(level) * share),
            Experience = (long)(dungeon == Dungeon.Camp ? ofLevel * share : Math.Max(Worth * Balance.QuestMinuteExperience(level), ofLevel)),
            Item = ItemOn(me, dungeon, floor),
        };
    }

    /// <summary>Nowhere but beside the companions are arms for other classes found.</summary>
    static Item? ItemOn(Hero me, Dungeon dungeon, int floor)
    {
        bool isEpic = dungeon.HasEpic(floor);
        if (!isEpic && !dungeon.HasItem(floor)) return null;
        return dungeon.HasCompanions ? me.Loot.ForCompanion(isEpic) : isEpic ? me.Loot.Epic() : me.Loot.Equipment();
    }
}
