namespace KestroGames.PracticeWorld;

/// <summary>The gambler's tables.</summary>
sealed class Gambling : Part
{
    public const int Throws = Varnquist.Models.Tavern.DiceRollPerDay;

    public int ThrowsLeft { get; set; } = Throws;
    public long NextFreeThrow { get; set; }

    /// <summary>The dice that lie on the table after a first throw.</summary>
    public long[] Dice { get; set; } = [];

    /// <summary>The session that was told of them.</summary>
    public string ShownTo { get; set; } = "";

    /// <summary>What a developer wants the next throw to show; 0 leaves it to chance.</summary>
    public int LoadedFace { get; set; }

    public override void NewDay() => ThrowsLeft = Me.Celebrates(SpecialSubEvent.LuckyDay) ? Varnquist.Models.Tavern.DiceRollPerDayEvent : Throws;

    public override void Renew() => NewDay();

    /// <summary>The client celebrates the dice with the tower by itself.</summary>
    public override void Open(Unlock unlock)
    {
        if (unlock == Dungeon.Tower.Key && Me.Unlocks.Has(UnlockType.PetNest)) Me.Unlocks.Found.Add(new(UnlockType.DiceGame, 1));
    }

    public override void Review()
    {
        if (Me.Unlocks.Has(UnlockType.PetNest) && Me.Companions.HaveJoined) Me.Unlocks.Add(UnlockType.DiceGame);
    }

    public override void Write(playersaveDataType save) => (save.dicerolltoday, save.nextfreediceroll) = (ThrowsLeft, NextFreeThrow);
}

partial class Hero
{
    public Gambling Gambling => Part<Gambling>();
}
