/*
 * Makes new heroes in two stages. The Create that takes a call checks the request, hands on to the
 * other one, and adds what only a player's hero needs, such as the language. The other enters the
 * name in the world's roster, fills in the character and equips it. It checks no name, so direct
 * callers such as Heirlooms must first make sure that it is free.
 */
namespace KestroGames.PracticeWorld;

/// <summary>New characters.</summary>
static class Birth
{
    const int FirstAttribute = 10, MainAttribute = 15;

    public static Hero Create(Call call, string name, Gender gender, Race race, Class ownClass, string face, string language)
    {
        Names.Check(call, name);
        // The other Create relies on this, as it reads the main attribute of the class without a
        // null check.
        call.Refuse(ClassValues.Get(ownClass) is null || race == Race.None || gender == Gender.None);

        var hero = Create(call.Realm, call.World, name, gender, race, ownClass, face);
        hero.Settings.Language = language;
        if (call.Realm.GuidesNewcomers) hero.Expeditions.Welcome();
        return hero;
    }

    public static Hero Create(Realm realm, string world, string name, Gender gender, Race race, Class ownClass, string face)
    {
        var roster = realm.Roster(world);
        // The roster's key is the name in lower case. With NextID at 7 the hero gets 7 and the
        // counter moves on to 8.
        var hero = realm.Hero(world, roster.IDs[name.ToLowerInvariant()] = roster.NextID++);
        var character = hero.Character;
        character.Name = name;
        character.Gender = gender;
        character.Race = race;
        character.Class = ownClass;
        character.Registered = realm.Now;
        character.Face = ReadFace(face);
        // The fill comes first, as it would otherwise overwrite the main attribute: all get 10,
        // then the class's main one 15.
        Array.Fill(character.Attribute, FirstAttribute);
        character.Attribute[(int)ClassValues.Get(ownClass)!.MainAttribute] = MainAttribute;
        // Nobody is sent out with empty hands.
        foreach (var (type, slot) in new[] { (ItemType.Weapon, Inventory.WeaponIndex), (ItemType.Armor, 1) })
            hero.Bags.Worn[slot] = Forge.Make(realm.Random, type, ownClass, level: 1, quality: 0);
        return hero;
    }

    /// <summary>A face as requests send it: up to ten numbers, joined by commas.</summary>
    public static long[] ReadFace(string text)
    {
        var parts = new Fields(text.Split(','));
        // Gives ten numbers however many the text has, each held between 0 and 9999; of twelve
        // parts the last two are ignored.
        return [.. Enumerable.Range(0, 10).Select(part => Math.Clamp(parts.Number(part), 0, 9999))];
    }
}
