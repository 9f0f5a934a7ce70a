/*
 * Supplies the items of the quests on offer, in the order of the offers, and the hourly wage.
 */
namespace KestroGames.PracticeWorld;

sealed class TavernSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("questofferitems", me => Wire.Items(me.Tavern.Quests.Select(quest => quest.Item)), With: "ownplayersave"),
        new("wagesperhour", me => Wire.Number(me.WagePerHour)),
    ];
}
