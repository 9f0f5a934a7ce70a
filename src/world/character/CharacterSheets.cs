/*
 * Lists the sheets about the hero himself: his full save, name, description and counted goods.
 * Hero.Save builds the first by passing one empty record through the hero's parts.
 */
namespace KestroGames.PracticeWorld;

sealed class CharacterSheets : Sheets
{
    protected override int Place => -1;

    protected override IEnumerable<Sheet> List =>
    [
        new("ownplayersave", me => Wire.Record(me.Save)),
        new("ownplayername", me => Wire.Raw(me.Character.Name)),
        new("owndescription", me => Wire.Letters(me.Character.Description)),
        new("resources", Resources),
    ];

    static string Resources(Hero me)
    {
        // The numbers go out without names, so their order is their only meaning; the fruits close
        // the list.
        var own = me.Purse;
        return Wire.Numbers(
        [
            me.ID, own.Mushrooms, own.Coins, own.LuckyCoins, own.Hourglasses, own.Wood, own.SecretWood, own.Stone, own.SecretStone,
            own.Metal, own.Arcane, own.Souls, .. own.Fruits,
        ]);
    }
}

partial class Hero
{
    /// <summary>The hero's record, to which every part adds its share.</summary>
    public playersaveDataType Save
    {
        get
        {
            var save = new playersaveDataType();
            // Each part fills only its own fields, so two parts that set the same one would leave
            // the later part's value.
            foreach (var part in Parts) part.Write(save);
            return save;
        }
    }
}
