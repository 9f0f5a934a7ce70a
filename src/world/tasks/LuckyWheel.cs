/*
 * Counts a hero's wheel turns of the day, remembers whether he has the second wheel, and writes
 * both into the save. Review adds the unlock once he has both pets and the underworld, and Open
 * sets IsSecond from it.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The character's turns at the wheel of fortune.</summary>
sealed class LuckyWheel : Part
{
    public int TurnsToday { get; set; }
    public bool IsSecond { get; set; }

    /// <summary>The field on which a developer's word lets the next turn stop.</summary>
    public int? NextField { get; set; }

    public int MaxTurns => Me.Celebrates(SpecialSubEvent.LuckyDay) ? Wheel.EventMaxTurns : Wheel.DefaultMaxTurns;

    public override void NewDay() => TurnsToday = 0;

    public override void Review()
    {
        if (Me.HasPets && Me.Unlocks.Has(UnlockType.Underworld)) Me.Unlocks.Add(UnlockType.WheelOfFortune);
    }

    /// <summary>
    /// Or-ing keeps the flag set when other unlocks are opened later.
    /// </summary>
    public override void Open(Unlock unlock) => IsSecond |= unlock.Type == UnlockType.WheelOfFortune;

    public override void Write(playersaveDataType save)
    {
        save.wheeltype = (long)(IsSecond ? WheelType.NewWithFruit : WheelType.Normal);
        save.luckyturnstoday = TurnsToday;
        // 0 until the day's first turn, then the coming midnight.
        save.luckynextfreeturn = TurnsToday == 0 ? 0 : Me.Realm.Midnight;
    }
}

partial class Hero
{
    public LuckyWheel LuckyWheel => Part<LuckyWheel>();
}
