using static KestroGames.Varnquist.Models.DailyLoginRewardType;

namespace KestroGames.PracticeWorld;

/// <summary>A door for each day on which the player comes. A missed day loses nothing, and after the last door it begins anew.</summary>
sealed class LoginCalendar : Part
{
    /// <summary>The amount of gold, mushrooms, experience and materials is a size from 1 to 3.</summary>
    static readonly DailyLoginReward[] doors =
    [
        new(Gold, 1), new(XP, 1), new(Mushrooms, 1), new(AttributBonusConstitution, 2), new(LuckPotion, 1),
        new(Wood, 1), new(Runes, 2), new(Stone, 1), new(XP, 2), new(Hourglass, 10),
        new(FruitType3, 3), new(AttributBonusLuck, 3), new(Mushrooms, 2), new(Arcane, 2), new(InstitutionPotion, 1),
        new(Souls, 2), new(Gold, 3), new(XP, 3), new(LifePotion, 1), new(LevelUp, 1),
    ];

    public int Opened { get; set; }

    /// <summary>From when the next can be opened.</summary>
    public long NextDate { get; set; }

    /// <summary>With a little gold in place of what the character has no use for.</summary>
    public IEnumerable<DailyLoginReward> Doors => doors.Select(door => CanUse(door.Type) ? door : new(Gold, 1));

    public override void Settle(long now)
    {
        if (Opened >= doors.Length && NextDate <= now) Opened = 0;
    }

    public override void Write(playersaveDataType save) => (save.calenderbonus, save.nextcalenderdate) = ((short)Opened, NextDate);

    bool CanUse(DailyLoginRewardType type) => type switch
    {
        Wood or Stone => Me.Character.Level >= Restrictions.FortressUnlockLevel,
        Souls => Me.Unlocks.Has(UnlockType.Underworld),
        Arcane => Me.Character.Level >= Restrictions.BlacksmithUnlockLevel,
        >= FruitType1 and <= FruitType5 => Me.HasPets,
        Runes => Me.Manager is { IsOpen: true, IsCompleted: false },
        _ => true,
    };
}

partial class Hero
{
    public LoginCalendar LoginCalendar => Part<LoginCalendar>();
}
