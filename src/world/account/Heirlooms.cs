namespace KestroGames.PracticeWorld;

/// <summary>
/// Heroes from before the player's time, so that there is somebody to import: one with a password, which the manual tells, and two of the
/// game services' user. They are born when they are first asked for.
/// </summary>
sealed class Heirlooms
{
    public const string Name = "Old Wendelin";

    const string Owner = "heirlooms", Password = "heirloom", Mail = "wendelin@example.com";

    public bool ArePlaced { get; set; }

    /// <summary>Stores them at once, as the call that asks for them may well be refused.</summary>
    public static void Place(Realm realm)
    {
        var heirlooms = realm.Ledger.Part<Heirlooms>(Owner);
        if (heirlooms.ArePlaced) return;
        heirlooms.ArePlaced = true;
        if (Raise(realm, "w2", Name, Gender.Male, Race.Dwarf, Class.Warrior, level: 12) is { } elder)
        {
            elder.PasswordHash = RequestHelper.HashPasswordSaltOnly(Password);
            elder.Mail = Mail;
        }
        Raise(realm, "w3", "Aunt Brunhild", Gender.Female, Race.Human, Class.Mage, level: 8)?.Service = OtherServices.GameServices;
        Raise(realm, "w4", "Cousin Pip", Gender.Male, Race.Elf, Class.Scout, level: 5)?.Service = OtherServices.GameServices;
        realm.Ledger.Commit();
    }

    /// <summary>None where the player has taken the name himself.</summary>
    static Character? Raise(Realm realm, string world, string name, Gender gender, Race race, Class ownClass, int level)
    {
        if (realm.Find(world, name) != null) return null;
        var character = Birth.Create(realm, world, name, gender, race, ownClass, face: "1,202,202,2,202,1,1").Character;
        character.Level = level;
        return character;
    }
}
