namespace KestroGames.PracticeWorld;

/// <summary>New characters.</summary>
static class Birth
{
    const int FirstAttribute = 10, MainAttribute = 15;

    public static Hero Create(Call call, string name, Gender gender, Race race, Class ownClass, string face, string language)
    {
        Names.Check(call, name);
        call.Refuse(ClassValues.Get(ownClass) is null || race == Race.None || gender == Gender.None);

        var roster = call.Realm.Roster(call.World);
        var hero = call.Realm.Hero(call.World, roster.IDs[name.ToLowerInvariant()] = roster.NextID++);
        var character = hero.Character;
        (character.Name, character.Gender, character.Race, character.Class) = (name, gender, race, ownClass);
        character.Registered = call.Now;
        character.Face = ReadFace(face);
        hero.Settings.Language = language;
        Array.Fill(character.Attribute, FirstAttribute);
        character.Attribute[(int)ClassValues.Get(ownClass)!.MainAttribute] = MainAttribute;
        // Nobody is sent out with empty hands.
        foreach (var (type, slot) in new[] { (ItemType.Weapon, Inventory.WeaponIndex), (ItemType.Armor, 1) })
            hero.Bags.Worn[slot] = Forge.Make(call.Random, type, ownClass, level: 1, quality: 0);
        if (call.Realm.GuidesNewcomers) hero.Expeditions.Welcome();
        return hero;
    }

    /// <summary>A face as requests send it: up to ten numbers, joined by commas.</summary>
    public static long[] ReadFace(string text)
    {
        var parts = new Fields(text.Split(','));
        return [.. Enumerable.Range(0, 10).Select(part => Math.Clamp(parts.Number(part), 0, 9999))];
    }
}
