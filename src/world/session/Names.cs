namespace KestroGames.PracticeWorld;

/// <summary>Names travel as they are, so they keep to letters, digits and a few signs that no wire format uses.</summary>
static class Names
{
    const int Shortest = 3, Longest = 32;

    public static bool IsAllowed(string name) => name.Length is >= Shortest and <= Longest && name.Trim() == name
        && name.All(letter => char.IsLetterOrDigit(letter) || " '-_.".Contains(letter)) && !name.All(char.IsDigit);

    /// <summary>Refuses a name that no new character of the world can have.</summary>
    public static void Check(Call call, string name)
    {
        call.Refuse(!IsAllowed(name), "name is not available");
        call.Refuse(call.Realm.Find(call.World, name) != null, "character exists");
    }
}
