using static KestroGames.Varnquist.DungeonModel.DungeonStep;

namespace KestroGames.PracticeWorld;

/// <summary>The special rooms that hold neither a monster nor a merchant.</summary>
sealed class RunSpecialRooms(Hero me) : RunRules(me)
{
    /// <summary>In per cent of the life.</summary>
    const int FountainHealing = 25, RainbowHealing = 35, DrinkHealing = 20, HazardWound = 10, SmallWound = 8;

    const int BadDrinkPercent = 30, BitePercent = 33, WishMinutes = 2, WellOfPotions = 1, WonKeys = 2;

    public void Use(RunStep room)
    {
        int wound = Wound(room);
        if (!Survives(wound)) return;
        if (wound == 0) Heal(Healing(room));
        Descent.GoOn(Yield(room));
    }

    /// <summary>Hazards and deposits cannot be passed by. Whoever waits in the water is washed out, and loses double.</summary>
    public void Pass(RunStep room)
    {
        Need(room.Kind is not (Special_Hole or Special_Lava or Special_Rocks or Special_Wood or Special_Souls or Special_Arcane));
        if (room.Kind != Special_Water || Survives(2 * HazardWound)) Descent.GoOn();
    }

    /// <summary>
    /// Rock, paper or scissors. The client reads the hand from the room's value, and tells the other's from the result: a prize, a wound or neither.
    /// </summary>
    public void Play(DungeonInteractionType hand)
    {
        Descent.Steps[0] = Descent.Steps[0] with { Value = (long)hand };
        int result = Dice.Any(1, 0, -1);
        if (result < 0 && !Survives(SmallWound)) return;
        // Unless it has won, the client goes on twice: so a step without effect stands before the room's end.
        Descent.GoOn(result > 0 ? RunPrizes.Keys(WonKeys) : new(ChangeHealth));
    }

    static int Healing(RunStep room) => room.Kind switch
    {
        Special_Life_Fountain => FountainHealing,
        Special_Rainbow => RainbowHealing,
        Special_Narrator => DrinkHealing,
        _ => 0,
    };

    int Wound(RunStep room) => room.Kind switch
    {
        Special_Hole or Special_Lava or Special_Water => HazardWound,
        Special_Sewer => SmallWound,
        Special_Narrator when Dice.Inflicts(BadDrinkPercent) => SmallWound,
        _ => 0,
    };

    RunStep? Yield(RunStep room) => room.Kind switch
    {
        Special_Rocks => Prizes.Deposit(RewardType.Stone),
        Special_Wood => Prizes.Deposit(RewardType.Wood),
        Special_Souls => Prizes.Deposit(RewardType.Souls),
        Special_Arcane => Prizes.Deposit(RewardType.Arcane),
        Special_Sewer or Special_Changing_Room or Special_Auction => Prizes.Equipment(),
        Special_Grave => OpenCoffin(isLocked: room.Value == DotRules.LockedGrave),
        Special_Wishing_Well => Wish(room.Value),
        Special_Spider => RobWeb(room.Value),
        Special_Wheel => SpinWheel(),
        _ => null,
    };

    RunStep OpenCoffin(bool isLocked)
    {
        if (!isLocked) return Prizes.Equipment();
        SpendKeys(1);
        return Prizes.Epics(1);
    }

    RunStep Wish(long well)
    {
        Me.Purse.Pay(coins: (long)(WishMinutes * Balance.QuestMinuteCoins(Me.Character.Level)));
        return well == WellOfPotions ? Prizes.Potion() : RunPrizes.Charm(AnyBlessing);
    }

    /// <param name="caught">What is seen in the web: a coin, a potion or a ring.</param>
    RunStep? RobWeb(long caught)
    {
        if (!Dice.Inflicts(BitePercent)) return caught switch
        {
            1 => Prizes.Gold(3),
            2 => Prizes.Potion(),
            _ => RunStep.Of(Me.Loot.Make(ItemType.Ring, quality: 2)),
        };
        Curse(DungeonBuffType.Poisoned);
        return null;
    }

    /// <summary>The client stops the wheel on the field that fits the prize. Only who has a key can lose one.</summary>
    RunStep SpinWheel() => Dice.Draw<Func<RunStep>>(
        (() => RunPrizes.Keys(WonKeys), 1),
        (() => RunPrizes.Charm(AnyBlessing), 1),
        (() => Prizes.Gold(2), 1),
        (() => RunPrizes.Keys(-1), Descent.Keys > 0 ? 1 : 0),
        (() => RunPrizes.Charm(AnyMishap), 1))();
}
