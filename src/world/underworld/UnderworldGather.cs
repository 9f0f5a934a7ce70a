namespace KestroGames.PracticeWorld;

/// <summary>Fetches gold or souls, or has the time machine play some of its thirst as quests.</summary>
sealed class UnderworldGather : Command
{
    /// <summary>A ride plays one part in so many of what a day can bring, in quests of at most so many minutes.</summary>
    const int RidesADay = 4, LongestQuest = 3;

    public override void Run(Call call)
    {
        var resource = (UnderworldResourceType)call.Int(0, 1, 3);
        var me = call.Me;
        var own = call.Me.Underworld;
        call.Refuse(!own.IsOpen);
        own.CountStock();
        switch (resource)
        {
            case UnderworldResourceType.Gold:
                double factor = me.Celebrates(SpecialSubEvent.Gold) ? Varnquist.Models.Underworld.GoldmineEventMultiplicator : 1;
                Give(me, RewardType.Gold, (long)(own.Stockpile.Take(Underworld.GoldPile) * factor), TaskType.EarnGoldGoldMine);
                break;
            case UnderworldResourceType.Souls:
                long souls = own.Stockpile.Take(Underworld.SoulPile, own.SoulRoom - me.Purse.Souls);
                Give(me, RewardType.Souls, souls * me.Times(SpecialSubEvent.Underworld), TaskType.EarnSoulsUnderworld);
                break;
            default: Ride(call); break;
        }
    }

    static void Give(Hero me, RewardType type, long amount, TaskType task)
    {
        me.Give(new Reward(type, amount));
        me.Report(task, amount);
    }

    /// <summary>Every quest is fought with fresh life. A mount gets more of them done in the same time.</summary>
    static void Ride(Call call)
    {
        var me = call.Me;
        var own = call.Me.Underworld;
        var fighter = call.Me.Fighter;
        int minutes = Math.Min(own.Minutes, own.MinutesADay / RidesADay);
        call.Refuse(minutes < 1);

        own.Minutes -= minutes;
        int[] monsters = call.Random.GetItems([.. Bestiary.Quest], (minutes + LongestQuest - 1) / LongestQuest);
        Duel[] duels = [.. monsters.Select(monster => new Duel(fighter, Foes.MonsterFor(fighter, monster, Bestiary.QuestStrength), call.Random))];
        double paid = minutes / me.Character.TravelShare * duels.Count(duel => duel.LeftWon) / duels.Length;
        var spoils = new Spoils(Won: paid > 0)
        {
            Coins = me.QuestPay.Coins((long)(paid * Balance.QuestMinuteCoins(fighter.Level))),
            Experience = me.QuestPay.Experience((long)(paid * Balance.QuestMinuteExperience(fighter.Level))),
        };
        call.Give(spoils);
        me.Report(TaskType.UnderworldTimeMachine);
        me.Report(TaskType.EarnXPTimeMachine, spoils.Experience);
        call.ReplyBattle(new Battle(FightType.Quest, duels, spoils) { Place = Varnquist.Models.Battle.TimeMachineLocationPicIndex });
    }
}
