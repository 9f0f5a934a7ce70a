namespace KestroGames.PracticeWorld;

sealed class CompanionSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("owntower", me => me.Companions.HaveJoined ? Tower(me) : null),
        new("companionequipment", me => me.Companions.HaveJoined ? Wire.Items(me.Companions.Worn.SelectMany(worn => worn)) : null, With: "owntower"),
    ];

    static string Tower(Hero me)
    {
        var tower = new towersaveDataType { playerid = me.ID, companion = [new(), new(), new()] };
        foreach (var part in me.Parts.OfType<IWritesTower>()) part.Write(tower);
        return Wire.Record(tower);
    }
}

/// <summary>A part with a share in the tower's record, which holds the companions, the tower's floor and most of the underworld.</summary>
interface IWritesTower
{
    void Write(towersaveDataType tower);
}
