/*
 * Answers the client's calls about an account's characters: listing, sorting, showing one and
 * deleting. An AccountCharacter holds the account's side, such as id, world and delete time; name,
 * level and looks are read from the world's hero whenever Record builds an answer. Deletion has
 * two paths: a hero of low level goes at once, a higher one only gets a DeleteAt, and List removes
 * those whose time has come before it answers.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The characters that an account holds.</summary>
static class AccountCharacters
{
    /// <summary>Those who have come this far get a week to think it over.</summary>
    const int LevelWithDelay = 10;

    const int Delay = 7 * Balance.Day;

    [Path("json/client/characters")]
    static object List(AccountCall call) => List(call.Realm, call.Me);

    [Path("json/client/characters-sort")]
    static object Sort(AccountCall call)
    {
        var account = call.Me;
        // Characters that the form leaves out get int.MaxValue. OrderBy is stable, so they follow
        // the placed ones in the order they had.
        account.Characters = [.. account.Characters.OrderBy(character => PlaceOf(character, "order"))];
        // Being listed under favorites counts, not the place there; a character missing from that
        // list loses its mark.
        foreach (var character in account.Characters) character.IsFavorite = PlaceOf(character, "favorites") != int.MaxValue;
        return List(call.Realm, account);

        int PlaceOf(AccountCharacter character, string list)
        {
            string field = call.Form.FirstOrDefault(pair => pair.Key.HasPrefix(list + "[") && pair.Value == character.ID).Key;
            // For the key order[3], cutting from index 6 up to the closing bracket leaves 3. The
            // key is null when no pair fits.
            return field != null && int.TryParse(field[(list.Length + 1)..^1], out int place) ? place : int.MaxValue;
        }
    }

    [Path("json/client/character/*")]
    static object One(AccountCall call) => new { character = Record(call.Realm, call.Me, Find(call)) };

    [Path("json/client/character/*/delete")]
    static object Delete(AccountCall call)
    {
        var account = call.Me;
        var character = Find(call);
        // Proof comes before any change, because a wrong password is stored together with whatever
        // the call has changed so far.
        SignOn.ProveOwner(call, account);
        if (call.Realm.Hero(character.World, character.Hero).Character.Level >= LevelWithDelay)
        {
            // Only the time is noted here, and the hero stays playable data until List finds it
            // due. Deleting again starts the seven days anew.
            character.DeleteAt = call.Realm.Now + Delay;
            return new { character = Record(call.Realm, account, character) };
        }
        Remove(call.Realm, character);
        return new AccountReply(VQAccountParser.CODE_CHARACTER_DELETED, new { });
    }

    static AccountCharacter Find(AccountCall call) =>
        call.Me.Characters.Find(character => character.ID == call.Piece(3)) ?? throw new AccountError(VQAccountErrorCodes.CHARACTER_UNKNOWN);

    static void Remove(Realm realm, AccountCharacter character) => realm.Delete(realm.Hero(character.World, character.Hero));

    public static object List(Realm realm, Account account)
    {
        // The matches are copied before the first removal, so the query is not still running over
        // the account's list while Remove works. A DeleteAt of 0 marks a character that stays.
        foreach (var character in account.Characters.Where(character => character.DeleteAt > 0 && character.DeleteAt <= realm.Now).ToArray())
            Remove(realm, character);
        return new
        {
            characters = account.Characters.Select(character => Record(realm, account, character)).ToArray(),
            servers = account.Characters.Select(character => GameConfig.NumberOf(character.World)).Distinct().ToArray(),
        };
    }

    public static object Record(Realm realm, Account account, AccountCharacter character)
    {
        var own = realm.Hero(character.World, character.Hero).Character;
        return new
        {
            id = character.ID,
            name = own.Name,
            char_class = (int)own.Class,
            race = (int)own.Race,
            gender = (int)own.Gender,
            level = own.Level,
            facedata = string.Join(',', own.Face),
            active_frame = 0,
            server_id = GameConfig.NumberOf(character.World),
            order = account.Characters.IndexOf(character),
            connected_since = character.Since,
            server_id_original = GameConfig.NumberOf(character.World),
            delete_at = character.DeleteAt,
            vacation_till = realm.Hero(character.World, character.Hero).Vacation.Until,
            is_favorite = character.IsFavorite ? 1 : 0,
        };
    }
}
