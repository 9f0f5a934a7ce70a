/*
 * Sizes a page by whether its chapter has colour variants: 3 items times 5 colours make 15
 * entries, otherwise there are 4. ItemsPerPage reads the length of Found instead of choosing
 * between the constants again.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>A page of items: three in five colours, or four.</summary>
public sealed class ItemPage(ScrapbookVolumeType scrapbookVolumeType, ScrapbookChapterType chapter, bool hasColorVariants)
    : AScrapbookPage<ItemIdentifier>(chapter, hasColorVariants ? ItemsPerPageColorSet : ItemsPerPageNoColorSet)
{
    public const int ItemsPerPageColorSet = 15;
    public const int ItemsPerPageNoColorSet = 4;

    public ScrapbookVolumeType ScrapbookVolumeType => scrapbookVolumeType;
    public bool HasColorVariants => hasColorVariants;
    public int ItemsPerPage => Found.Length;
    public IReadOnlyList<ItemIdentifier> Items => Entries;
}
