namespace KestroGames.PracticeWorld;

sealed class CharacterSheets : Sheets
{
    protected override int Place => -1;

    protected override IEnumerable<Sheet> List =>
    [
        new("ownplayersave", Save),
        new("ownplayername", me => Wire.Raw(me.Character.Name)),
        new("owndescription", me => Wire.Letters(me.Character.Description)),
        new("resources", Resources),
    ];

    static string Save(Hero me)
    {
        var save = new playersaveDataType();
        foreach (var part in me.Parts) part.Write(save);
        return Wire.Record(save);
    }

    static string Resources(Hero me)
    {
        var own = me.Purse;
        return Wire.Numbers(
        [
            me.ID, own.Mushrooms, own.Coins, own.LuckyCoins, own.Hourglasses, own.Wood, own.SecretWood, own.Stone, own.SecretStone,
            own.Metal, own.Arcane, own.Souls, .. own.Fruits,
        ]);
    }
}
