namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>The album: what the character has collected of monsters and items.</summary>
public sealed class Scrapbooks(GameModel root) : AModel<GameModel>(root)
{
    public const float UpdateRateSeconds = 15;

    /// <summary>Items found since the views last looked.</summary>
    public static int FoundNewItems { get; set; }

    public static void ResetFoundNewItems() => FoundNewItems = 0;

    /// <summary>The server's flags of monsters and items.</summary>
    public bool[]? FoundCollectionThings { get; set; } // shell

    /// <summary>The server's flags of legendary items.</summary>
    public bool[]? FoundLegendaries { get; set; } // shell

    public int CollectionFound => default; // shell
    public int CollectionTotal => default; // shell
    public float CollectionPercentage => default; // shell
    public int LegendaryFound => default; // shell
    public int LegendaryTotal => default; // shell
    public float LegendaryPercent => default; // shell
    public bool HasAnyLegendary => LegendaryFound > 0;

    /// <summary>The album is old enough to be asked for again.</summary>
    public bool NeedsUpdate => default; // shell

    public bool HasCollectionHelper { get; set; } // shell
    public static bool HasFoundItem(ItemIdentifier item) => default; // shell
    public IScrapbookVolume? GetBook(ScrapbookVolumeType type, bool isEpic) => default; // shell

    public override void ResetModel() { } // shell
}
