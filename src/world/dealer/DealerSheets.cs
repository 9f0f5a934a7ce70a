/*
 * Sends 1 while MayWatch still allows a SkipAdventure film, otherwise 0.
 */
namespace KestroGames.PracticeWorld;

sealed class DealerSheets : Sheets
{
    protected override IEnumerable<Sheet> List => [new("skipvideo", me => Wire.Number(me.Viewing.MayWatch(PlacementType.SkipAdventure) ? 1 : 0))];
}
