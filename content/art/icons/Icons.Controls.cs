/*
 * Lists the icons for buttons, states, item actions and building categories as pairs of a name and
 * a drawing action. Most actions come straight from Things; the rest are built by wrapping one,
 * which greys it, mirrors it, sets it on a coloured disc or combines it with a second motif.
 * Nothing is drawn while the list is made, since the actions wait for a pen.
 */
namespace KestroGames.Content;

/// <summary>Controls, states, and what one does with items.</summary>
partial class Icons
{
    /// <summary>
    /// Several names may share a motif: fighticon and fightcategoryicon both use Things.Swords, so
    /// changing that drawing changes both. A lambda stands where the motif also needs a colour,
    /// because the list takes actions with a pen as their only argument. The left arrow is the
    /// mirrored right one, so the two cannot drift apart.
    /// </summary>
    static IEnumerable<KeyValuePair<string, Action<Pen>>> Controls() =>
    [
        Of("closeicon", Things.Cross),
        Of("deleteicongold", Disc(Hex(0xBE4631), Things.Cross)),
        Of("arrowleft", Mirrored(Things.Arrow)),
        Of("arrowright", Things.Arrow),
        Of("classarrow", pen => Things.ArrowUpward(pen, Gold)),
        Of("classarrowblue", pen => Things.ArrowUpward(pen, Hex(0x4FA3E0))),
        Of("notavailable", Things.Forbidden),
        Of("plusicon", Things.Plus),
        Of("plusinactiveicon", Grey(Things.Plus)),
        Of("infoicongold", Things.Information),
        Of("noreward", Grey(With(Things.Chest, Things.Cross))),
        Of("navicon", Things.Compass),
        Of("fighticon", Things.Swords),
        Of("infolookicon", Things.Magnifier),
        Of("editpen", Things.Quill),
        Of("lockclosedicon", Things.Lock),
        Of("lockopenicon", Things.LockOpen),
        Of("timericon", Things.Clock),
        Of("whiteexclamationmark", pen => Things.Exclamations(pen, Hex(0xFFF6DC))),
        Of("redexclamationmark", Things.Exclamation),
        Of("newsstateicon", Disc(Hex(0xD8432C), pen => Things.Exclamations(pen, Hex(0xFFF6DC)))),
        Of("upgradestateicon", Disc(Hex(0x2F7A3A), Things.ArrowUp)),
        Of("salestateicon", Things.PriceTag),

        Of("sellicon", With(Things.CoinPile, Mirrored(Things.Arrow))),
        Of("throwawayicon", Things.Bin),
        Of("flushicon", With(Things.Toilet, Things.ArrowDown, .7)),
        Of("washicon", Things.Bubbles),
        Of("enchanticon", Things.Wand),
        Of("swapitemicon", Things.Swap),
        Of("compareicon", Things.Scales),
        Of("upgradeicon", With(Things.Hammer, Things.ArrowUp)),
        Of("dismantle", With(Things.Hammer, Things.Nut)),
        Of("gemextraction", With(Things.Gem, Things.ArrowUp)),
        Of("runeswap", With(Things.RuneStone, Things.Swap)),
        Of("addsocket", With(Things.Socket, Things.Plus)),
        Of("upgradeitems", With(Things.Armor, Things.ArrowUp)),
        Of("disassemblypoint", Things.Nut),
        Of("transmog", Things.Mask),
        Of("enchantedicon", Things.Sparkles),
        Of("equipmenticon", Things.Armor),
        Of("backpackicon", Things.Bag),

        Of("infocategoryicon", Things.Book),
        Of("buildingcategoryicon", Things.Castle),
        Of("fightcategoryicon", Things.Swords),
        Of("taverncategoryicon", Things.Mug),
        Of("merchantscategoryicon", Things.Stall),
        Of("improvementcategoryicon", Things.Anvil),
        Of("townsquarecategoryicon", Things.House),
    ];
}
