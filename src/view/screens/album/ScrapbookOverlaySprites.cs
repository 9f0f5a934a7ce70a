/*
 * Holds the pictures for the album's pages and picks the watermark that belongs to a volume type.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What is printed on the album's pages.</summary>
[LiesIn("scrapbookoverlaysprites", "ScrapbookOverlaySprites")]
public sealed class ScrapbookOverlaySprites
{
    public Sprite? Unknown { get; set; }
    public Sprite? AccessoriesWatermark { get; set; }
    public Sprite? ArmorsWatermark { get; set; }
    public Sprite? MonstersWatermark { get; set; }
    public Sprite? WeaponsWatermark { get; set; }
    public Sprite? ContentsIcon { get; set; }
    public Sprite? AchievementStar { get; set; }

    /// <summary>
    /// Achievement has no arm, so it falls to the default sprite, as does a listed volume whose
    /// picture is null. Neither case logs a warning.
    /// </summary>
    public Sprite GetWaterMark(ScrapbookVolumeType volume) => volume switch
    {
        ScrapbookVolumeType.Monster => MonstersWatermark,
        ScrapbookVolumeType.Weapons => WeaponsWatermark,
        ScrapbookVolumeType.Armors => ArmorsWatermark,
        ScrapbookVolumeType.Accessories => AccessoriesWatermark,
        _ => null,
    } ?? SpriteProvider.DefaultSprite;
}
