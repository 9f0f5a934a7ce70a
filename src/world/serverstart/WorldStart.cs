namespace KestroGames.PracticeWorld;

/// <summary>When a world opens its gates. Until then heroes are only born there, and wait. All worlds are long open, unless one is told otherwise.</summary>
sealed class WorldStart
{
    const string Place = "Europe/Berlin";

    public long Announced { get; set; }
    public long Opens { get; set; }

    public string? Write() => Opens == 0 ? null : FormattableString.Invariant($":{Announced}/{Opens}/{Place}");
}

partial class Hero
{
    public WorldStart WorldStart => realm.Ledger.Part<WorldStart>(world);
}

sealed class WorldStartSheets : Sheets
{
    protected override IEnumerable<Sheet> List => [new("preregister", me => me.WorldStart.Write())];
}

partial class Blessings
{
    /// <summary>Closes the gates of the hero's world for so many seconds.</summary>
    [Word] void Opening(Hero me, long seconds) => (me.WorldStart.Announced, me.WorldStart.Opens) = (realm.Now, realm.Now + Math.Max(0, seconds));
}
