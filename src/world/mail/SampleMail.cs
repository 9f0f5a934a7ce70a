/*
 * Fills the hero's inbox and battle log with examples drawn from the hero's own world. PostAll
 * posts letters, guild reports and rewards, while LogBattles has Fight play out real duels and
 * logs them from the oldest to the newest. Both take guilds from the start of the population's
 * list, so the world must hold enough of them.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Examples of all that can lie in an inbox, for the developer's words.</summary>
sealed class SampleMail(Hero me)
{
    const int Reported = 6;

    static readonly FightType[] duels =
    [
        FightType.PVP, FightType.Quest, FightType.Battle, FightType.ClassicDungeon, FightType.FortDefend, FightType.Raid, FightType.FortAttack,
        FightType.PetsAttack, FightType.PetsDefend, FightType.Underworld,
    ];

    Population Population => me.Realm.Population(me.World);

    public void PostAll()
    {
        // The first guild stands in as the hero's own and the second as its rival, so two must
        // exist.
        var guild = Population.Guilds[0];
        var rival = Population.Guilds[1];
        me.Correspondence.ReceiveAny(me.Realm.Now);
        me.Correspondence.ReceiveInvitation();
        me.Mail.Post(new Letter(guild.Leader.Name, Letter.ThrownOut, guild.Name, MessageType.Guild));
        // Up to six entries of flag/ID/name/level/class; the flag is 0 at index 0 and 3, and 1 for
        // the rest.
        string members = string.Join('/', guild.Members.Take(Reported).Select((member, index) =>
            FormattableString.Invariant($"{(index % 3 == 0 ? 0 : 1)}/{member.ID}/{member.Name}/{member.Level}/{(int)member.Class}")));
        PostReport(FightType.Battle, $"2a/{rival.Name}/{members}");
        PostReport(FightType.Battle, $"2d/{rival.Name}/{members}");
        PostReport(FightType.Raid, $"3/57/{members}");
        PostReport(FightType.GuildPet, $"7/1/{members};17/1/{members}");
        PostRewards();
    }

    /// <summary>True duels, so that each can be replayed; nothing is won or lost by them.</summary>
    public void LogBattles(int count)
    {
        for (int i = 0; i < count; i++)
        {
            // Counts down, so that the newest battle gets duels[0]: of 12 battles, the first takes
            // index 1 and the last index 0.
            var type = duels[(count - 1 - i) % duels.Length];
            // An hour lies between battles, from count hours ago to one hour ago.
            me.Mail.Log(Fight(type, floor: i % 10), me.Realm.Now - (count - i) * Balance.Hour, type == FightType.ClassicDungeon ? default(DungeonType) : null);
            // Pins only battles older than the newest Mail.Capacity, and stops at the same number
            // of pins that PlayerCombatLogMark allows.
            me.Mail.Fights[^1].IsPinned = i < count - Mail.Capacity && me.Mail.Fights.Count(fight => fight.IsPinned) < Mail.Capacity;
        }
    }

    Battle Fight(FightType type, int floor)
    {
        var random = me.Realm.Random;
        // Types without a monster of their own, the pet fights among them, meet a stranger near
        // the hero's level.
        var enemy = type switch
        {
            FightType.Quest => Foes.MonsterFor(me.Fighter, Bestiary.Quest[random.Next(Bestiary.Quest.Count)], Bestiary.QuestStrength),
            FightType.ClassicDungeon => Foes.MonsterFor(me.Fighter, new Dungeon(default, false).MonsterOn(floor), strength: 1),
            FightType.Raid => Foes.MonsterFor(me.Fighter, Clash.RaidMonsterAfter(floor), strength: 1),
            _ => Population.Find(Population.Near(me.Character.Level, 1, random)[0])!.Fighter,
        };
        // In a defence the enemy is on the left, so the hero has won when the left side lost;
        // hence LeftWon != isDefence below.
        bool isDefence = type is FightType.FortDefend or FightType.PetsDefend;
        var duel = isDefence ? new Duel(enemy, me.Fighter, random) : new Duel(me.Fighter, enemy, random);
        var own = Population.Guilds[0];
        // Read for every type, and floor goes up to 9, so ten battles need eleven guilds.
        var rival = Population.Guilds[1 + floor];
        return new Battle(type, duel, new Spoils(duel.LeftWon != isDefence))
        {
            Level = floor + 1,
            Place = 1,
            Groups = type == FightType.Battle ? (new(own.ID, own.Name), new(rival.ID, rival.Name)) : null,
        };
    }

    void PostReport(FightType type, string text) => me.Mail.Post(new Letter("admin", Letter.Report, text, MessageType.Guild) { Fight = type });

    void PostRewards()
    {
        Reward[] six =
        [
            new(RewardType.Gold, 1_234_500), new(RewardType.Mushrooms, 25), new(RewardType.Hourglass, 10), new(RewardType.LuckyCoins, 20),
            new(RewardType.Wood, 5000), new(RewardType.Stone, 1500),
        ];
        me.Mail.Reward(RewardMessageType.Coupon, six, [me.Loot.Epic(), me.Loot.Equipment(), me.Loot.Gem()], "PIGEON-POST");
        me.Mail.Reward(RewardMessageType.Coupon, [new(RewardType.WorldBossCatalysts, 3)], name: "GIANT-STEPS");
        me.Mail.Reward(RewardMessageType.PaymentPackage, [], [me.Loot.Epic()], "mail_package_name");
        // The end of a range is left out: six[3..4] is the lucky coins alone, and six[..2] is gold
        // and mushrooms.
        me.Mail.Reward(RewardMessageType.Twitch, six[3..4], name: "mail_drop_name");
        me.Mail.Reward(RewardMessageType.CircusDaily, six[..2]);
        me.Mail.Reward(RewardMessageType.CircusFinal, six[..3], [me.Loot.Epic()]);
        me.Mail.Reward(RewardMessageType.GenericReward, six[1..2], name: "daily_rewards_title");
        me.Mail.Reward(RewardMessageType.WorldBoss, six[2..], name: "wb_event_name");
    }
}
