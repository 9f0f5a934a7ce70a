namespace KestroGames.PracticeWorld;

sealed class ItemSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("ownplayersaveequipment", me => Wire.Items(me.Bags.Worn)),
        new("backpack", me => Wire.Items(me.Bags.Backpack)),
    ];
}
