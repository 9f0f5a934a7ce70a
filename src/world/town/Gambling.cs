namespace KestroGames.PracticeWorld;

/// <summary>The gambler's tables.</summary>
sealed class Gambling : Part
{
    public const int Throws = Varnquist.Models.Tavern.DiceRollPerDay;

    public int ThrowsLeft { get; set; } = Throws;
    public long NextFreeThrow { get; set; }

    /// <summary>The dice that lie on the table after a first throw.</summary>
    public long[] Dice { get; set; } = [];

    public override void NewDay() => ThrowsLeft = Throws;

    public override void Write(playersaveDataType save) => (save.dicerolltoday, save.nextfreediceroll) = (ThrowsLeft, NextFreeThrow);
}

partial class Hero
{
    public Gambling Gambling => Part<Gambling>();
}
