using System.Reflection;

namespace KestroGames.PracticeWorld;

/// <summary>
/// What one sees of somebody. Its record is made of his save, so whatever a part writes there is seen here too; what a feature has beyond that, and
/// its side of strangers, it writes in a <see cref="LookUpShare"/>.
/// </summary>
sealed class LookUp
{
    static readonly (FieldInfo Own, FieldInfo Seen)[] SharedFields =
    [
        .. from seen in typeof(playerlookatDataType).GetFields()
        let own = typeof(playersaveDataType).GetField(seen.Name)
        where own?.FieldType == seen.FieldType && !seen.Name.HasPrefix("free")
        select (own, seen),
    ];

    readonly OrderedDictionary<string, string> beside = [];

    LookUp(playersaveDataType save, Bonuses bonuses, string name, string description, Item?[] worn, Hero? viewer)
    {
        Viewer = viewer;
        foreach (var (own, seen) in SharedFields) seen.SetValue(Record, own.GetValue(save));
        Record.gladiatorBuildingLevel = bonuses.Gladiator;

        Set("otherplayername", Wire.Raw(name));
        Set("otherdescription", Wire.Letters(description));
        Set("otherplayersaveequipment", Wire.Items(worn));
        Set("otherplayerfortressrank", Wire.Number(0));
        Set("otherplayerunitlevel", Wire.Numbers(0, 0, 0, 0));
        Set("soldieradvice", Wire.Number(0));
        if (bonuses.Attribute.Any(percent => percent > 0)) Set("otherplayerpetbonus", Wire.Record(PetBonus(bonuses)));
    }

    /// <summary>Who looks; null from another world, without a session.</summary>
    public Hero? Viewer { get; }

    public playerlookatDataType Record { get; } = new();

    public IEnumerable<(string Name, string Value)> Messages => [("otherplayer", Wire.Record(Record)), .. beside.Select(pair => (pair.Key, pair.Value))];

    /// <summary>Null when nobody in that world has the id or the name.</summary>
    public static LookUp? Find(Realm realm, string world, string idOrName, Hero? viewer)
    {
        int id = int.TryParse(idOrName, CultureInfo.InvariantCulture, out int number) ? number : 0;
        var population = realm.Population(world);
        if ((population.Find(id) ?? population.Find(idOrName)) is { } stranger) return Of(stranger, viewer);
        return (realm.Find(world, id) ?? realm.Find(world, idOrName)) is { } hero ? Of(hero, viewer) : null;
    }

    public static LookUp Of(Stranger stranger, Hero? viewer)
    {
        string description = stranger.Description(viewer?.Settings.Language ?? "en");
        var look = new LookUp(stranger.Save, stranger.Bonuses, stranger.Name, description, stranger.Worn, viewer);
        foreach (var share in LookUpShare.All) share.Write(look, stranger);
        return look;
    }

    public static LookUp Of(Hero hero, Hero? viewer)
    {
        var look = new LookUp(hero.Save, hero.Bonuses, hero.Character.Name, hero.Character.Description, hero.Bags.Worn, viewer);
        foreach (var share in LookUpShare.All) share.Write(look, hero);
        return look;
    }

    /// <summary>Adds a message beside the record, or replaces it.</summary>
    public void Set(string name, string value) => beside[name] = value;

    /// <summary>The client keeps it by the pets' elements.</summary>
    petbonusDataType PetBonus(Bonuses bonuses)
    {
        long?[] percents = new long?[Character.Attributes];
        for (var type = AttributeType.Strength; type <= AttributeType.Luck; type++) percents[(int)type.ToPetType()] = bonuses.Attribute[(int)type];
        return new petbonusDataType { playerid = Record.playerid, petbonus = percents };
    }
}
