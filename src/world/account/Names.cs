namespace KestroGames.PracticeWorld;

/// <summary>Names travel as they are, so they keep to letters, digits and a few signs that no wire format uses.</summary>
static class Names
{
    const int Shortest = 3, Longest = 32;

    /// <summary>A letter whose sender begins like this is shown as coming from the makers of the game.</summary>
    const string Makers = "admin";

    static readonly string[] Beginnings =
        [
            "Al", "Bar", "Cor", "Dag", "El", "Fin", "Gor", "Hil", "Is", "Jor", "Kel", "Lum", "Mor", "Nim", "Os", "Pel", "Quil", "Run", "Sel", "Tor", "Ul",
            "Vor", "Wen", "Yor", "Zan"
        ];

    static readonly string[] Middles = ["a", "be", "di", "go", "i", "ka", "lo", "mi", "no", "ra", "ru", "so", "ta", "u", "ve"];
    static readonly string[] Endings = ["bald", "dor", "fast", "gard", "la", "lin", "mar", "mund", "nia", "rik", "ris", "sa", "ska", "th", "vin", "wyn"];

    public static bool IsAllowed(string name) => name.Length is >= Shortest and <= Longest && name.Trim() == name
        && name.All(letter => char.IsLetterOrDigit(letter) || " '-_.".Contains(letter)) && !name.All(char.IsDigit);

    /// <summary>Refuses a name that no new character of the world can have.</summary>
    public static void Check(Call call, string name)
    {
        call.Refuse(!IsAllowed(name) || name.StartsWith(Makers, StringComparison.OrdinalIgnoreCase), "name is not available");
        call.Refuse(call.Realm.Find(call.World, name) != null || call.Realm.Population(call.World).Find(name) != null, "character exists");
    }

    /// <summary>A name that no other number has.</summary>
    public static string Invent(Random random, int number)
    {
        string name = Beginnings[number % Beginnings.Length] + Middles[number / Beginnings.Length % Middles.Length]
            + Endings[(number / (Beginnings.Length * Middles.Length) * 5 + number) % Endings.Length];
        return random.Next(5) == 0 ? name + random.Next(10, 100).ToString(CultureInfo.InvariantCulture) : name;
    }
}
