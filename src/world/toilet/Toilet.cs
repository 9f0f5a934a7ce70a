/*
 * Keeps the toilet's aura, its mana and the sacrifices left today, and writes them to the save. At
 * aura 0 loading, flushing and washing are refused, until Open lifts it to 1. Loading fills the
 * mana up to Tank, and a flush empties it and raises the aura.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The solemn one, with its aura.</summary>
sealed class Toilet : Part
{
    const int FullEfficiency = 100, SacrificesADay = 1;

    /// <summary>0 until the key has been found.</summary>
    public int Aura { get; set; }

    public int Mana { get; set; }
    public int SacrificesLeft { get; set; } = SacrificesADay;
    public long LastUse { get; set; }

    /// <summary>What the tank holds.</summary>
    public int Tank => 100 + 20 * Math.Min(Aura, Varnquist.Models.Tavern.AuraMaxLevel);

    public string State => Wire.Numbers(FullEfficiency, 0, SacrificesLeft);

    /// <summary>
    /// Keeps a higher aura, so opening an open toilet changes nothing.
    /// </summary>
    public void Open() => Aura = Math.Max(1, Aura);

    public override void Review()
    {
        if (Me.Character.Level >= Restrictions.ToiletTutorialLevel) Me.Unlocks.Add(UnlockType.Toilet);
    }

    public override void Open(Unlock unlock)
    {
        if (unlock.Type == UnlockType.Toilet) Open();
    }

    /// <summary>
    /// Sets the sacrifices anew, so that the current factor of CleaningDay applies.
    /// </summary>
    public override void Renew() => NewDay();

    /// <summary>
    /// Sacrifices left over are not carried on; a factor of 2 gives two for the day.
    /// </summary>
    public override void NewDay() => SacrificesLeft = SacrificesADay * Me.Times(SpecialSubEvent.CleaningDay);

    public override void Write(playersaveDataType save)
    {
        save.arcanetoilett = Aura;
        save.arcaneexp = Mana;
        save.toilettexpnext = Tank;
        save.lasttoilettdate = LastUse;
    }
}

partial class Hero
{
    public Toilet Toilet => Part<Toilet>();
}

sealed class ToiletSheets : Sheets
{
    protected override IEnumerable<Sheet> List => [new("toiletstate", me => me.Toilet.State)];
}
