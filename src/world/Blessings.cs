namespace KestroGames.PracticeWorld;

/// <summary>The developer's words of the chat. Found by their methods' names in lower case.</summary>
sealed partial class Blessings(Realm realm)
{
    /// <summary>More of anything would overflow somewhere, and turn riches into debts.</summary>
    const long LargestNumber = 1_000_000_000_000_000;

    delegate void Word(Hero me, long number);

    readonly Dictionary<string, Word> words = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>False for a word that nobody knows.</summary>
    public bool Give(Hero me, string word, long number)
    {
        if (words.Count == 0) Learn();
        if (!words.TryGetValue(word, out var give)) return false;
        give(me, Math.Clamp(number, -LargestNumber, LargestNumber));
        return true;
    }

    void Learn()
    {
        foreach (var method in GetType().GetMethods(System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic))
            if (method.GetCustomAttributes(typeof(WordAttribute), false).Length > 0) words[method.Name] = method.CreateDelegate<Word>(this);
    }

    [AttributeUsage(AttributeTargets.Method)]
    sealed class WordAttribute : Attribute;

    [Word] void Gold(Hero me, long number) => me.Purse.Coins += number;
    [Word] void Mushrooms(Hero me, long number) => me.Purse.Mushrooms += number;
    [Word] void Wood(Hero me, long number) => me.Purse.Wood += number;
    [Word] void Stone(Hero me, long number) => me.Purse.Stone += number;
    [Word] void LuckyCoins(Hero me, long number) => me.Purse.LuckyCoins += number;
    [Word] void Souls(Hero me, long number) => me.Purse.Souls += number;
    [Word] void Hourglasses(Hero me, long number) => me.Purse.Hourglasses += number;
    [Word] void Metal(Hero me, long number) => me.Purse.Metal += number;
    [Word] void Arcane(Hero me, long number) => me.Purse.Arcane += number;

    /// <summary>Fills the underworld's time machine.</summary>
    [Word] void TimeMachine(Hero me, long number) => me.Vacation.Mushrooms += number;

    /// <summary>As if the world had been merged with one where somebody has the same name; shows at the next login.</summary>
    [Word] void Namesake(Hero me, long number) => me.Character.NeedsNewName = true;

    /// <summary>Everybody's clock, also the client's.</summary>
    [Word] void Time(Hero me, long seconds) => realm.Skip(seconds);

    /// <summary>To the next midnight of the world.</summary>
    [Word] void Day(Hero me, long number) => realm.Skip((realm.Today + Math.Max(1, number)) * Balance.Day - realm.Now);

    [Word]
    void Level(Hero me, long level)
    {
        var character = me.Character;
        character.Level = (int)Math.Clamp(level, 1, 800);
        character.Experience = 0;
        // With what a sensible player would have bought and found by then.
        long[] typical = Foes.TypicalAttributes(character.Class, character.Level);
        for (int i = 0; i < Character.Attributes; i++)
        {
            character.Bought[i] = Math.Max(character.Bought[i], typical[i] / 2);
            character.Attribute[i] = Math.Max(character.Attribute[i], typical[i] / 2);
        }
        for (int slot = 0; slot < me.Bags.Worn.Length; slot++)
            if (Bags.WornType(slot, character.Class) is not ItemType.None and var type)
                me.Bags.Worn[slot] = Forge.Make(realm.Random, type, character.Class, character.Level,
                    character.Level >= Restrictions.EpicsUnlockLevel ? Forge.Epic : 1);
        me.Renew();
    }

    /// <summary>By the number of its kind.</summary>
    [Word] void Feature(Hero me, long type) => me.Unlocks.Add((UnlockType)type);

    /// <summary>How many times quicker than usual everybody learns and earns.</summary>
    [Word] void Pace(Hero me, long factor) => Balance.Pace = Math.Clamp(factor, 1, 1000);
}
