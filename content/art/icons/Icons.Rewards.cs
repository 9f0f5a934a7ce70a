/*
 * Lists the icons for potions and resources as pairs of a name and a drawing action. Rewards works
 * out the attribute potions from a table of names and colours and then passes on the fixed list
 * from Plain. Coloured makes the flask for both, while larger rewards repeat their motif through
 * Heap, Three or Five or switch to a fuller one.
 */
namespace KestroGames.Content;

/// <summary>Resources and potions. Larger rewards show more of them.</summary>
partial class Icons
{
    static IEnumerable<KeyValuePair<string, Action<Pen>>> Rewards()
    {
        // Five attributes in three sizes give fifteen names, such as "potionstrengthsmall". The
        // names form part of the icon keys, so changing one here changes three keys.
        foreach (var (name, colour) in new[] { ("strength", Hex(0xD8432C)), ("dexterity", Hex(0x5EB03E)), ("intelligence", Hex(0x4A7AE0)), ("constitution", Hex(0xE0A02E)), ("luck", Hex(0xA85AD8)) })
        {
            yield return Of($"potion{name}small", Small(Coloured(colour), .66));
            yield return Of($"potion{name}medium", Small(Coloured(colour), .84));
            // The large potion is told apart by a star, since the flask itself is not scaled down
            // as in the other two.
            yield return Of($"potion{name}large", With(Coloured(colour), Things.Star, .42));
        }
        foreach (var reward in Plain()) yield return reward;
    }

    /// <summary>
    /// Some names share one drawing on purpose of the list: wood and its medium reward look alike,
    /// and only the big one is a heap.
    /// </summary>
    static IEnumerable<KeyValuePair<string, Action<Pen>>> Plain() =>
    [
        Of("potionlife", Coloured(Hex(0xE85A8A), Things.Heart)),
        Of("lifepotion", Coloured(Hex(0xE85A8A), Things.Heart)),
        Of("luckycoins", Things.LuckyCoin),
        Of("luckycoinsbig", Five(Things.LuckyCoin)),
        Of("mushrooms", Things.Mushroom),
        Of("mushroomsrewardmedium", Things.MushroomBunch),
        Of("mushroomsrewardbig", Five(Things.Mushroom)),
        Of("mushroombig", Things.MushroomBunch),
        Of("gold", Things.Coin),
        Of("goldrewardsmall", Things.Coin),
        Of("goldrewardmedium", Three(Things.Coin)),
        Of("goldrewardbig", Things.CoinPile),
        Of("wood", Things.Wooden),
        Of("woodrewardmedium", Things.Wooden),
        Of("woodrewardbig", Heap(Things.Wooden, (-16, -14, .62), (18, 14, .76))),
        Of("stone", Things.StoneBlocks),
        Of("stonerewardmedium", Things.StoneBlocks),
        Of("stonerewardbig", Heap(Things.StoneBlocks, (-16, -14, .62), (16, 14, .76))),
        Of("souls", Things.Soul),
        Of("soulsrewardmedium", Heap(Things.Soul, (-20, 8, .66), (18, -6, .72))),
        Of("soulsrewardbig", Three(Things.Soul)),
        Of("arcane", Things.Splinter),
        Of("arcanerewardmedium", Heap(Things.Splinter, (-20, 10, .66), (18, -6, .72))),
        Of("arcanerewardbig", Three(Things.Splinter)),
        Of("metal", Things.Ingots),
        Of("hourglass", Things.Hourglass),
        Of("hourglassbig", Heap(Things.Hourglass, (-20, 6, .74), (20, 0, .8))),
        Of("xp", Things.Experience),
        Of("xprewardsmall", Things.Experience),
        Of("xprewardmedium", Heap(Things.Experience, (-16, -12, .6), (12, 12, .78))),
        Of("xprewardbig", Three(Things.Experience)),
        Of("honor", Things.Laurel),
        Of("fruitbasket", Things.FruitBasket),
        Of("beer", Things.Mug),
        Of("runerewardsmall", Things.RuneStone),
        Of("runerewardmedium", Heap(Things.RuneStone, (-20, 6, .7), (20, 0, .76))),
        Of("runerewardbig", Three(Things.RuneStone)),
        Of("petegg", Things.Egg),
        Of("itemreward", With(Things.Chest, Things.Sword, .66)),
        Of("epicreward", With(Things.Chest, pen => Things.Gems(pen, Hex(0xA85AD8)))),
    ];

    /// <summary>
    /// Returns an action and draws nothing yet. Without a mark it gives the plain flask of the
    /// attribute potions.
    /// </summary>
    static Action<Pen> Coloured(SKColor colour, Action<Pen>? mark = null) => pen =>
    {
        Things.Flask(pen, colour);
        // Drawn after the flask so that it lies on the glass, at three tenths of its size and 20
        // below the centre.
        if (mark != null) pen.Sized(0, 20, .3, () => mark(pen));
    };
}
