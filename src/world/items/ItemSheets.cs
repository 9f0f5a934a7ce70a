/*
 * Sends worn items, backpack with chest, and doll; the doll's sheet is null until the hero has
 * one.
 */
namespace KestroGames.PracticeWorld;

sealed class ItemSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("ownplayersaveequipment", me => Wire.Items(me.Bags.Worn)),
        new("dummieequipment", me => me.Bags.Doll is { } doll ? Wire.Items(doll) : null),
        new("backpack", me => Wire.Items(me.Bags.Backpack)),
    ];
}
