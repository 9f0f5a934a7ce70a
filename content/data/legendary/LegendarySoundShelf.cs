/*
 * Makes the sounds of the legendary dungeon from small synthesised parts. Fill calls one method
 * for each group: doors and traps, rooms, progress, monsters, bosses and background loops. They
 * hand nothing to one another and share only the static building blocks, so their order carries no
 * meaning. Most build a Medley, whose parts each come with the time at which they set in, and pass
 * it with a name to Sounds, which may be called several times for one bundle.
 */
namespace KestroGames.Content;

/// <summary>Doors, traps, rooms, foes and loops of the legendary dungeon.</summary>
sealed class LegendarySoundShelf : Shelf
{
    /// <summary>
    /// Blow and Fall are heard in traps, monsters and bosses, Fall also in doors, holes and failed
    /// flights. A change here is heard in all of them; Splash is used by two traps only.
    /// </summary>
    static readonly Synth Blow = new Thud(1, 0.6), Fall = new Thud(2, 0.9), Splash = new Gulp(9, 0.9, 1.2, 260);
    /// <summary>
    /// Coins at the start, a ticking at 0.3 and the clang of the bolt at 0.48. Both plain and
    /// doubly locked doors use it, and so does the map when it unlocks an area.
    /// </summary>
    static readonly Synth Lock = new Medley((0, new Coins(3, 1500)), (0.3, new Tick(700, 3, 0.12)), (0.48, new Clang(430, 0.25, 0.8)));
    /// <summary>
    /// Lid opens the chests and the legendary dungeon itself; Stride is the step of the fleeing
    /// hero.
    /// </summary>
    static readonly Synth Lid = new Creak(46, 0.55, 540, Slams: true), Stride = new Thud(0.6, 0.7);

    public override void Fill()
    {
        Doors();
        Rooms();
        Progress();
        Monsters();
        Bosses();
        Loops();
    }

    void Doors()
    {
        // The doubly locked door simply plays Lock twice, so it follows when Lock is changed.
        Sounds("sounds/dot/door",
            ("door_unlock", Lock), ("door_unlock_doublelocked", Medley.Repeat(Lock, 2, 0.35)),
            ("door_unlock_sacrifice", new Medley((0, new Swing(0.6)), (0.15, new Gulp(3, 0.6, 0.4, 140)))),
            ("door_unlock_hungry", new Medley((0, Medley.Repeat(new Thud(0.7, 1), 3, 0.15)), (0.5, new Growl(85, 1, 0.4)))),
            ("door_unlock_wheel", new Medley((0, new Tick(1500, 14, 0.6)), (0.62, new Clang(1320, 0.5, 0.3)))),
            ("door_open_wood", new Creak(40, 0.7, 460)), ("door_open_stone", new Medley((0, new Creak(75, 0.8, 210)), (0.75, Fall))),
            ("door_open_metal", new Medley((0, new Clang(310, 0.6, 0.8)), (0.15, new Creak(58, 0.9, 820, Slams: true)))),
            ("door_walk", Medley.Repeat(new Thud(0.8, 0.6), 4, 0.27)),
            ("door_locked", Medley.Repeat(new Clang(540, 0.14, 0.9), 3, 0.1)), ("door_blocked", Medley.Repeat(new Thud(1.5, 0.3), 2, 0.2)));
        (string Name, Synth Trap)[] traps =
        [
            ("trap_02", new Medley((0, new Swing(2.5)), (0.25, new Crush(1.4, 380)))),
            ("trap_03", new Medley((0, Splash), (0.25, new Clang(340, 0.7, 0.7)))),
            ("trap_04", new Medley((0, new Tick(900)), (0.1, new Clang(880, 0.3, 1)), (0.1, Blow))),
            ("trap_05", new Medley((0, new Slide(2600, 1500, 0.2, 2)), (0.18, new Crush(1, 760)))),
            ("trap_06", new Medley((0, new Swing(2)), (0.24, Fall), (0.5, new Coins(3, 3000, 0.12)))),
            ("trap_07", new Medley((0, new Jingle("1", Root: 131, Bell: false)), (0.15, new Slide(900, 300, 0.3)), (0.45, Fall))),
            ("trap_08", Medley.Repeat(new Medley((0, new Swing(0.5)), (0.12, Blow)), 3, 0.1)),
            ("trap_09", new Medley((0, Splash), (0.3, new Growl(90, 1, 0.35)), (0.55, new Thud(1.2, 1)))),
        ];
        // Traps are made strong here in one place. A loudness set in the table above would be
        // overwritten, while the kind of synth is kept, since "with" copies the record it is
        // given.
        Sounds("sounds/dot/trap", [.. traps.Select(each => (each.Name, each.Trap with { Loudness = Loudness.Strong }))]);
    }

    void Rooms()
    {
        // The full chest is the plain one with coins from 0.5 on. Its loudness is set on the whole
        // medley, not on the lid within.
        Sounds("sounds/dot/container",
            ("container_chest", Lid with { Loudness = Loudness.Clear }), ("container_box", new Creak(70, 0.3, 700, Slams: true)),
            ("container_break", new Medley((0, new Thud(1.3, 1)), (0.04, new Tick(620, 12, 0.35)))),
            ("container_corpse", new Tick(850, 16, 0.55) { Loudness = Loudness.Plain }),
            ("container_fullchest", new Medley((0, Lid), (0.5, new Coins(14, 2400, 0.05))) { Loudness = Loudness.Clear }));
        // Opposites mirror each other: the lantern's pitch climbs from 220 to 700 when it goes on
        // and sinks from 800 to 160 when it goes off.
        Sounds("sounds/dot/special",
            ("special_hole_drop", new Medley((0, new Slide(1500, 260, 1)), (1, Fall))),
            ("special_lava_drop", new Medley((0, new Gulp(6, 1, 0.6, 110)), (0.2, new Slide(2800, 2000, 0.9, 6)))),
            ("special_water", new Gulp(40, 5, 1.4, 200)),
            ("special_monster_lantern_on", new Slide(220, 700, 0.4, 4)), ("special_monster_lantern_off", new Slide(800, 160, 0.6, 4)),
            ("special_narrator_drink", new Medley((0, new Clang(1900, 0.4, 0.2)), (0.25, new Gulp(4, 0.8)), (1.1, new Murmur(140, 1, Breath: 0.6)))),
            ("special_life_fountain", new Medley((0, new Gulp(10, 1.3, 0.5, 420)), (0.3, new Jingle("1 3 5 8", 0.12, 523)))),
            ("special_rainbow", new Jingle("1 2 3 4 5 6 7 8", 0.07, 523)), ("special_coffin_open", new Creak(22, 1.1, 300, Slams: true)),
            ("special_auctionhouse", Medley.Repeat(new Thud(0.5, 0.2), 3, 0.28)),
            ("special_arcane", new Medley((0, new Slide(500, 1500, 0.5, 0.2)), (0.2, new Coins(6, 2000, 0.08)))),
            ("special_merchant_open", new Coins(5, 1700, 0.07)),
            ("special_merchant_buy", new Medley((0, new Coins(3, 1500)), (0.2, new Clang(1760, 0.8, 0.25)))));
        // This bundle also holds the noises of LegendaryNoiseShelf, which end in two digits; names
        // added here must not meet theirs.
        Sounds("sounds/dot/misc",
            ("gemoffate_receive", new Medley((0, new Clang(1568, 1.2, 0.1)), (0.05, new Jingle("1 5 8 58", 0.1, 392)))),
            ("trap_disarm", new Medley((0, new Tick(1100, 5, 0.25)), (0.3, new Slide(900, 400, 0.25, 0.1)))), ("torch_off", new Slide(2400, 900, 0.5, 8)));
        // Only the pitch tells the heroes apart. A flight that succeeds has seven strides and a
        // glad voice. One that fails has three, 0.12 apart, and Fall comes at 0.36, just where the
        // fourth stride would be.
        foreach (var (hero, pitch) in new[] { ("male", 135), ("female", 250) })
            Sounds("sounds/dot/flee",
                ($"flee_succeeded_{hero}", new Medley((0, Medley.Repeat(Stride, 7, 0.12)), (0.6, new Murmur(pitch, 2, Mood: 1)))),
                ($"flee_failed_{hero}", new Medley((0, Medley.Repeat(Stride, 3, 0.12)), (0.36, Fall), (0.42, new Murmur(pitch, 1, Mood: -1, Breath: 0.5)))));
    }

    void Progress()
    {
        // The curse lies lower than the blessing, at 175 against 440, and is in minor.
        Sounds("sounds/dot/buff", ("receive_blessing", new Jingle("1 3 5 8", 0.07, 440)), ("receive_curse", new Jingle("5 4 2 12", 0.13, 175, Minor: true)));
        // The jingle of a new area waits until 0.6, after the last part of Lock has set in at
        // 0.48.
        Sounds("sounds/dot/map",
            ("map_chain_fade_out", new Coins(14, 1100, 0.06)), ("map_impact", new Crush(2.2, 240)),
            ("map_unlocknewarea", new Medley((0, Lock), (0.6, new Jingle("1 5 8 135", 0.13, 220)))),
            ("legendary_open", new Medley((0, Lid), (0.4, new Jingle("1 3 5 8 5 8 358", 0.1, 330)))));
        Sounds("sounds/dot/death", ("death", new Medley((0, new Clang(196, 2.5, 0.3)), (0.5, new Jingle("3 2 2 1 - 1", 0.3, 147, Minor: true, Bell: false)))));
        Sounds("sounds/dot/win", ("loot_rumble", new Thud(2.2, 0.9)));
    }

    /// <summary>
    /// Each kind has a cry for when it is hit and a last sound for when it dies. The kind becomes
    /// part of the asset names, so the 17 entries give 34 sounds, and the claw is added once for
    /// all.
    /// </summary>
    void Monsters()
    {
        (string Kind, Synth Cry, Synth Last)[] kinds =
        [
            ("monster", new Growl(110, 1, 0.25), new Growl(92, 2, 0.7)), ("beast", new Growl(80, 1, 0.3), new Growl(64, 1, 0.9)),
            ("black_warrior", new Clang(520, 0.3, 0.8), new Coins(7, 620, 0.08)), ("demon", new Growl(56, 1, 0.35), new Growl(46, 3, 1)),
            ("ghost", new Slide(520, 760, 0.3), new Slide(820, 240, 1)), ("golem", new Thud(1.8, 1), new Tick(420, 22, 0.8)),
            ("magician", new Murmur(170, 1, Mood: 1), new Murmur(160, 4, Mood: -1)), ("pixie", new Slide(1500, 2100, 0.12), new Slide(2200, 700, 0.5)),
            ("rat", Medley.Repeat(new Slide(2400, 3000, 0.07), 2, 0.09), new Slide(3000, 1300, 0.45)),
            ("spider", new Tick(2100, 6, 0.15), new Creak(120, 0.6, 1900)),
            ("undead", new Murmur(76, 1, 1.25, Breath: 0.6), new Murmur(68, 3, 1.3, -1, 0.7)),
            ("witch", new Murmur(300, 1, 0.85, 1), new Murmur(320, 5, 0.85, -1)),
            ("tv", new Slide(1000, 1000, 0.18, 6), new Slide(3000, 120, 0.6, 2)), ("pig", new Growl(230, 2, 0.25), new Growl(280, 3, 0.7)),
            ("crow", new Growl(420, 1, 0.2), new Growl(380, 3, 0.7)), ("skeleton", new Tick(900, 5, 0.12), new Tick(800, 24, 0.7)),
            ("snake", new Slide(3000, 3400, 0.3, 12), new Slide(3400, 1600, 0.8, 12)),
        ];
        foreach (var (kind, cry, last) in kinds)
        {
            // Everything but the pixie is played at three quarters.
            double volume = kind == "pixie" ? 1 : 0.75;
            // A hit begins with the blow, and the cry follows 0.05 later so that both are heard.
            // In death the voice comes first, and the body falls at 0.45 whatever the kind, even
            // while a long last sound goes on.
            Sounds("sounds/dot/monster",
                ($"enemy_{kind}_hit", new Medley((0, Blow), (0.05, cry)) { Loudness = Loudness.Strong, PlayedAt = volume }),
                ($"enemy_{kind}_death", new Medley((0, last), (0.45, Fall)) { Loudness = Loudness.Clear, PlayedAt = volume }));
        }
        // The claw has no kind in its name and is played at 0.6, below the monsters' own voices.
        var claw = new Medley((0, new Swing(0.6)), (0.08, new Creak(300, 0.16, 1700)), (0.12, Blow)) { Loudness = Loudness.Strong, PlayedAt = 0.6 };
        Sounds("sounds/dot/monster", ("claw_attack", claw));
    }

    /// <summary>A boss's voice follows from its number.</summary>
    void Bosses()
    {
        Sounds("sounds/dot/boss/all",
            ("dot_bossfight_win", new Jingle("1 1 1 5 - 3 5 135", 0.12, 247)), ("dot_bossfight_lost", new Jingle("5 4 3 12", 0.26, 165, Minor: true)),
            ("boss_laugh", Medley.Repeat(new Murmur(72, 1, 1.25, -0.5, 0.4), 5, 0.2)));
        // The mini bosses belong to no single theme, so their sounds are put into the folder of
        // each one. Within a theme no number may stand in both lists, or the same names would be
        // put twice.
        foreach (var theme in LegendaryTheme.All)
            foreach (int boss in theme.Bosses.Concat(LegendaryTheme.MiniBosses))
            {
                // Read from left to right: the number times 7, the remainder by 11, times 7 again.
                // Boss 1 gives 48 + 49 = 97, boss 2 gives 48 + 21 = 69. The results lie from 48 to
                // 118, and neighbouring numbers land well apart; after eleven bosses the pitches
                // repeat.
                double pitch = 48 + boss * 7 % 11 * 7;
                // One to three: boss 3 has one syllable, boss 1 two, boss 2 three.
                int syllables = 1 + boss % 3;
                // The three sounds come from the same pitch, so a boss stays recognisable. For
                // boss 2 the clang of the intro is at 138 and the growl at 69; the hit growls once
                // at 89.7, and death has four syllables, one more than the intro, with Fall at
                // 1.05.
                Sounds($"sounds/dot/boss/{theme.BossFolder}",
                    ($"boss_intro_{boss}", new Medley((0, new Clang(pitch * 2, 1.4, 0.4)), (0.2, new Growl(pitch, syllables, 1.1)))
                    { Loudness = Loudness.Clear }),
                    ($"boss_hit_{boss}", new Medley((0, Blow), (0.05, new Growl(pitch * 1.3, 1, 0.3))) { Loudness = Loudness.Strong }),
                    ($"boss_death_{boss}", new Medley((0, new Growl(pitch, syllables + 1, 1.2)), (1.05, Fall)) { Loudness = Loudness.Clear }));
            }
    }

    void Loops()
    {
        // Each text names a layer, and the number after a colon is its level; a layer without one
        // is left at the default of Loop.
        Loop("dot_base_01", "hum:0.5", "drips:0.6", "fire:0.4");
        Loop("dot_base_02", "hum:0.8", "drips", "wind:0.4");
        Loop("dot_base_03", "wind:0.6", "chains:0.6", "fire:0.3");
        Loop("dot_base_04", "hum", "bubbles:0.4", "chains:0.3");
        Loop("dot_base_vevuzu_01", "ticks:0.6", "bells:0.6", "fire:0.4");
        Loop("dot_base_vevuzu_02", "ticks", "anvil:0.6", "hum:0.6", "chains:0.5");
        // Each bracketed list is one floor, in order from the first. These four themes have four
        // floors each.
        Floors("mmo", ["wind", "crowd:0.2"], ["wind", "fire:0.4", "snoring:0.3"], ["wind:0.7", "drips:0.6", "bells:0.3"], ["wind", "hum:0.7"]);
        Floors("cthulhu", ["surf", "wind:0.3"], ["surf:0.7", "rain"], ["surf:0.5", "bubbles", "chains:0.5"], ["hum", "surf:0.6", "bubbles:0.6"]);
        Floors("dragon_temple", ["bells", "birds:0.4", "wind:0.3"], ["bells:0.6", "fire:0.5"], ["river:0.5", "bells:0.5", "hum:0.4"], ["snoring", "fire:0.7"]);
        Floors("holiday", ["surf", "birds:0.5"], ["surf", "crowd:0.3", "mugs:0.5"], ["surf", "ticks:0.5"], ["surf:0.7", "crickets"]);
        Loop("dot_special_narrator", "fire:0.6", "mugs:0.4", "ticks:0.4");
        Loop("dot_special_sewer", "river", "drips", "bubbles:0.6");
        Loop("mariachi", "band");
        // These two warn.
        Loop("dot_bossdoor", new Loop("hum", "snoring:0.8", "chains:0.4") { PlayedAt = 0.5, Presence = 0.4 });
        // PlayedAt and Presence have no place in the short form with texts, so the loop is built
        // by hand.
        Loop("dot_life_low", new Loop("heart", "hum:0.15") { PlayedAt = 0.45, Presence = 0.4 });
    }

    /// <summary>
    /// The place in the list becomes the number in the name: the first floor of "mmo" is
    /// dot_base_mmo_01. Putting a floor in between therefore renames all that follow.
    /// </summary>
    void Floors(string theme, params string[][] floors)
    {
        foreach (var (index, layers) in floors.Index()) Loop($"dot_base_{theme}_{index + 1:00}", layers);
    }
}
