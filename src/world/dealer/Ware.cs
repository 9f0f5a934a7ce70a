namespace KestroGames.PracticeWorld;

/// <summary>Something that the dealer sells.</summary>
/// <param name="Goods">In the catalog's units: whole gold, days of a mount.</param>
sealed record Ware(string ID, string TitleID, params OfferContent[] Goods)
{
    /// <summary>The store's product that pays for it, or <see cref="Payment.SKU_FREE"/>; empty on the black market.</summary>
    public string Sku { get; init; } = "";

    /// <summary>What it costs on the black market.</summary>
    public OfferContent? Cost { get; init; }

    /// <summary>The name of its pictures.</summary>
    public string Bundle { get; init; } = "";

    /// <summary>The first level that is too high for it; 0 for none.</summary>
    public int LevelBelow { get; init; }

    public bool IsFree => Sku == Payment.SKU_FREE;
}
