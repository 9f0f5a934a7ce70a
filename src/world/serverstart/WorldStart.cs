namespace KestroGames.PracticeWorld;

/// <summary>When a world opens its gates. Until then heroes are only born there, and wait. All worlds are long open, unless one is told otherwise.</summary>
sealed class WorldStart
{
    public long Announced { get; set; }
    public long Opens { get; set; }

    /// <summary>The world runs on the player's device, and by its clock.</summary>
    static string Zone => TimeZoneInfo.Local.Id is var id && id.Contains('/') ? id
        : TimeZoneInfo.TryConvertWindowsIdToIanaId(id, out string? name) ? name : "Etc/UTC";

    public string? Write() => Opens == 0 ? null : FormattableString.Invariant($":{Announced}/{Opens}/{Zone}");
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
