namespace KestroGames.PracticeWorld;

/// <summary>Characters that log in by a service of others. These calls are answered as the worlds answer.</summary>
static class CharacterSignOn
{
    const string Success = "Success:", InvalidToken = "error:invalid token", Unknown = "error:unknown";

    /// <summary>Ties a character to the service, unless one holds it already.</summary>
    [Path("account/status")]
    static object Check(AccountCall call)
    {
        if (ServiceOf(call) is not { Length: > 0 } service) return InvalidToken;
        if (Find(call) is not { } hero) return Unknown;
        if (hero.Character.Service != "") return "error:character_exists";
        hero.Character.Service = service;
        return Success;
    }

    [Path("account/disconnect")]
    static object Disconnect(AccountCall call)
    {
        if (ServiceOf(call) is not { Length: > 0 } service) return InvalidToken;
        if (Find(call) is not { } hero || hero.Character.Service != service) return Unknown;
        hero.Character.Service = "";
        return Success;
    }

    [Path("account/list")]
    static object List(AccountCall call)
    {
        if (ServiceOf(call) is not { Length: > 0 } service) return InvalidToken;
        var found = HeroesOf(call.Realm, service)
            .Select(hero => FormattableString.Invariant($"{hero.ID},{hero.Character.Name},{GameConfig.NumberOf(hero.World)};"));
        return $"{Success}&{call.Query("method")}ssoaccounts{Wire.Raw(string.Concat(found))}";
    }

    /// <summary>The answer opens the gate of the character's world once.</summary>
    [Path("account/login")]
    static object LogIn(AccountCall call)
    {
        if (ServiceOf(call) is not { Length: > 0 } service) return InvalidToken;
        if (Find(call) is not { } hero || hero.Character.Service != service) return Unknown;
        return FormattableString.Invariant($"{Success}&sessionid:{call.Realm.OtherServices.MakeTicket(hero)}&playerid:{hero.ID}");
    }

    /// <summary>Those who log in by the service and belong to no account.</summary>
    public static IEnumerable<Hero> HeroesOf(Realm realm, string service) =>
        from world in GameConfig.Names
        from id in realm.Roster(world).IDs.Values
        let hero = realm.Hero(world, id)
        where hero.Character.Service == service && hero.Character.Account == ""
        select hero;

    static string ServiceOf(AccountCall call) => call.Realm.OtherServices.ServiceOf(call.Query("token"));

    /// <summary>By its number: the blanks of a name arrive as other signs.</summary>
    static Hero? Find(AccountCall call)
    {
        string? world = GameConfig.Names.ElementAtOrDefault(call.QueryNumber("serverid") - 1);
        return world == null ? null : call.Realm.Find(world, call.QueryNumber("playerid"));
    }
}
