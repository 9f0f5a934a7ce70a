/*
 * Gives the spoken lines of barkeeper, shopkeepers, guards, gamblers and quest givers a murmuring
 * voice each. Fill pairs a folder with a Murmur and hands both to Greetings or Lines, then calls
 * QuestGivers for those with a table of their own. The shared voices are static, so a speaker
 * sounds the same across all lines that name the same field.
 */
namespace KestroGames.Content;

/// <summary>The people of the town, each with a voice.</summary>
sealed class VoiceShelf : Shelf
{
    /// <summary>
    /// The first number is the pitch, from 74 for the weaponsmith to 230 for the wheel. Changing a
    /// voice here changes it in each folder that uses it; Magician also speaks for the quest giver
    /// quebbet.
    /// </summary>
    static readonly Murmur Barkeeper = new(165, 5, 1.02, 0.3), Weaponsmith = new(74, 4, 1.22, -0.2),
        Magician = new(188, 6, 0.92, 0.9), Witch = new(205, 5, 0.95, -0.5, 0.35),
        Blacksmith = new(140, 4, 1.06), Stableman = new(118, 4), Guard = new(96, 3, 1.1), Gambler = new(132, 6, 0.98, 0.6),
        Dealer = new(104, 5, 1.05, -0.4, 0.3), Wheel = new(230, 4, 0.88, 0.8);

    public override void Fill()
    {
        // The townspeople with a greeting of this kind pass five numbers; the shellgamer, wheel,
        // dealer and quest givers pass only the first.
        Greetings("barkeeper/standard", Barkeeper, 4, 2, 2, 2, 2);
        Lines("barkeeper/depleted", Barkeeper, "depleted", 3);
        foreach (string mood in new[] { "busy", "too_healthy", "can_buy", "cannot_afford_beer" }) Lines("barkeeper/standard", Barkeeper, mood);
        foreach (string news in new[] { "barkeeper_text_event_generic", "barkeeper_text_too_healthy_event", "barkeeper_text_can_buy_event" })
            Lines($"barkeeper/{news}", Barkeeper, news, 3);
        // Each special has its own folder, and its number goes into both the folder and the line's
        // name.
        foreach (int day in Range(5, 26)) Lines($"barkeeper/special{day}", Barkeeper, $"barkeeper_text_special{day}", 1);
        foreach (string hint in new[] { "barkeeper_dot_hint", "barkeeper_dot_hint_depleted" }) Lines("barkeeper/dot_hint", Barkeeper, hint);
        Greetings("brannock/greeting", Weaponsmith, 4, 1, 1, 1, 1);
        Greetings("quibbet", Magician, 4, 1, 1, 1, 1);
        Greetings("blacksmith", Blacksmith, 3, 1, 1, 1, 1);
        Greetings("stableguy", Stableman, 3, 1, 1, 1, 1);
        Greetings("guards", Guard, 4, 1, 1, 1, 2);
        Greetings("witch/greetings", Witch, 3, 1, 1, 1, 2);
        foreach (string news in new[] { "enchanted", "ingredient_wrong", "cooking", "no_more_scrolls" }) Lines("witch/status", Witch, news);
        foreach (int itemType in Range(1, 10)) Lines($"witch/ingredients/ingredient{itemType}", Witch, $"ingredient{itemType}");
        Greetings("shellgamer/greeting", Gambler, 3);
        Lines("shellgamer/win", Gambler, "win", 4);
        Lines("shellgamer/dicewin", Gambler, "dicewin", 4);
        Lines("shellgamer/loss", Gambler, "loss", 4);
        Greetings("wheel/greeting", Wheel, 3);
        Lines("wheel/limit", Wheel, "limit", 2);
        // The wheel's moods don't use the voice Wheel. Each gets its own, and the fourth number
        // falls from 0.9 when happy to -0.9 when superangry.
        Lines("wheel/mood_happy", new(262, 4, 0.86, 0.9), "mood_happy", 3);
        Lines("wheel/mood_angry", new(196, 3, 0.92, -0.6), "mood_angry", 3);
        Lines("wheel/mood_superangry", new(290, 6, 0.84, -0.9, 0.4), "mood_superangry", 3);
        Greetings("dealer", Dealer, 8);
        QuestGivers();
    }

    /// <summary>
    /// The names are written out here, so a giver added to the QuestGivers.Names that the tavern
    /// reads stays without a voice until it is added below too.
    /// </summary>
    void QuestGivers()
    {
        (string Name, Murmur Voice)[] givers =
        [
            ("orc", new(78, 4, 1.2)), ("farmer", new(112, 5, 1.08, -0.2)), ("magician", new(176, 6, 0.95, 0.7)), ("tourist", new(150, 5, 1, 0.9)),
            ("conan", new(82, 3, 1.2, -0.4)), ("quebbet", Magician), ("elf", new(214, 5, 0.9, 0.4)), ("paladin", new(120, 5, 1.06, 0.3)),
            ("wizard", new(98, 6, 1.1, -0.3, 0.3)),
        ];
        foreach (var (name, voice) in givers) Greetings($"questgiver/{name}", voice, 3);
    }
}
