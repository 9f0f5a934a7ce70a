/*
 * Fills an album page with the monster watermark, a chapter heading and one photo for each monster
 * listed.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A page of four monsters.</summary>
public sealed class MonsterPageView : AAlbumPageView<MonsterPage>
{
    [Bound] ScrapbookHeader pageHeader = null!;
    [Bound] List<MonsterPhoto> monsters = [];
    [Bound] Image stamp = null!;

    protected override void SetPageContent(MonsterPage page)
    {
        stamp.Sprite = AlbumScreen.OverlaySprites.GetWaterMark(ScrapbookVolumeType.Monster);
        pageHeader.SetChapter(page.Chapter);
        foreach (var (place, photo) in monsters.Index())
        {
            // With three monsters the fourth photo is hidden, and neither list is read past its
            // end. Found and Monsters share their order.
            photo.Object.Active = place < page.Monsters.Count;
            if (photo.Object.Active) photo.SetMonster(page.Found[place], page.Monsters[place]);
        }
    }
}
