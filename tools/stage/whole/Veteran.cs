/*
 * Makes a client's hero rich and advanced for runs and states that need much unlocked.
 * EnterAsVeteran enters at the fixed level, gives the blessings one after the other in the order
 * of the table, then accepts what they unlocked and closes the dialogs, so the caller gets a
 * client with a free screen.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>A hero who has been everywhere and keeps much of everything.</summary>
public static class Veteran
{
    public const int Level = 250;

    /// <summary>The words of "/bless" that make him, after his level.</summary>
    public static readonly (string Word, long Number)[] Blessings =
    [
        ("gold", 100_000_000_000), ("mushrooms", 5000), ("luckycoins", 500), ("hourglasses", 500), ("metal", 100_000), ("arcane", 100_000),
        ("album", 100), ("companions", 0), ("cleared", 13), ("fortress", 15), ("soldiers", 40), ("underworld", 12), ("wood", 1_000_000),
        ("stone", 1_000_000), ("souls", 1_000_000), ("scrolls", 9), ("guild", GuildStates.FullGuild), ("guilddays", 30), ("egg", 1), ("hatch", 20),
        ("petlevel", 50), ("fruits", 200), ("notes", 17), ("tasks", 0), ("chest", 40), ("epic", 0), ("gem", 0), ("potion", 1), ("runeitem", 0),
        ("mailall", 0), ("letters", 100), ("battles", 100),
    ];

    public static PlayedClient EnterAsVeteran(this PlayedClient client)
    {
        client.Enter(level: Level);
        foreach (var (word, number) in Blessings) client.Bless(word, number);
        // Only after all blessings, since each may unlock something more.
        client.AcceptUnlocks();
        return client.CloseDialogs();
    }
}
