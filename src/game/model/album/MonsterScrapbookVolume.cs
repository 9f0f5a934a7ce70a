/*
 * Fills the monster book with ids computed from places in the collection list. The switch binds
 * tighter than the plus, so it only selects the amount added: place 100 gives 101, place 262 gives
 * 262 + 868 = 1130. Its ranges must follow the monster ranges in CollectionEncyclopedia.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

public sealed class MonsterScrapbookVolume : ACollectionVolume<MonsterPage, int>
{
    public override ScrapbookVolumeType VolumeType => ScrapbookVolumeType.Monster;
    public override MonsterPage GetEmptyPage() => new(ScrapbookChapterType.None);
    protected override MonsterPage CreatePage(ScrapbookChapterType chapter) => new(chapter);
    protected override int CreateEntry(ScrapbookChapterType chapter, int index, bool isFound) => GetMonsterID(index);

    /// <summary>The monster at a place of the server's list.</summary>
    public static int GetMonsterID(int index) => index + index switch
    {
        >= 262 and <= 331 => 868,
        >= 332 and <= 371 => 888,
        >= 619 and <= 638 => 711,
        >= 699 and <= 728 => 401,
        >= 749 and <= 768 => 451,
        >= 769 and <= 778 => 551,
        >= 779 and <= 798 => 621,
        _ => 1,
    };
}
