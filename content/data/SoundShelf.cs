/*
 * Lists the short sounds of the game, grouped by bundle, each as a name and the synth that makes
 * it. Fill covers the general features itself and then calls FightSounds and MountSounds. Mounts
 * need more than their sounds: a further asset in the same bundle lists the clips in mount order.
 * Settings in braces, such as PlayedAt and Loudness, are set beside the synth's own arguments, and
 * sounds without them keep the defaults.
 */
namespace KestroGames.Content;

/// <summary>The short sounds of all features.</summary>
sealed class SoundShelf : Shelf
{
    public override void Fill()
    {
        // Arguments left out fall back to the synth's own values, so a change of those is heard in
        // the plain click but not in the pitch of "wheel_step", which gives its own.
        Sounds("sounds/start",
            ("click", new Tick()), ("chat", new Tick(2400, 2, 0.09)), ("wheel_step", new Tick(1500)), ("moveitem", new Thud(0.6, 0.5)));
        // The "horse" here has the same synth and numbers as the one in MountSounds. They are
        // written separately, so a change to one does not reach the other.
        Sounds("sounds/misc",
            ("drink", new Gulp()), ("drop_cauldron", new Gulp(7, 1.1, 0.5, 170)), ("backpack", new Thud(0.8, 0.7)),
            ("jingle", new Jingle("1 3 5 8 5 - 8")), ("prestart_tick", new Tick(1100) { PlayedAt = 0.5 }), ("sale", new Coins()),
            ("flip_coin", new Clang(2100, 0.6, 0.3)),
            ("flip_page", new Creak(260, 0.3, 2100)), ("paper_rustle", new Creak(340, 0.5, 2600)), ("socket", new Clang(1500, 0.4, 0.6)),
            ("dungeon_gate", new Creak(32, 1.2, 330, Slams: true)), ("town_crystals", new Coins(7, 1900, 0.09)),
            ("berserker_rage", new Growl(80, 1, 0.9) { Loudness = Loudness.Soft }), ("loot_hourglass", new Coins(4, 3100, 0.04)),
            ("loot_metal", new Coins(3, 900, 0.08)), ("horse", new Growl(150, 2, 0.8)), ("till", new Clang(1760, 0.9, 0.25)));
        // PlayedAt is set for the bell alone; the other two keep the default.
        Sounds("sounds/miscrare",
            ("blacksmith", new Clang(760, 0.9, 0.8)), ("elevator_bell", new Clang(1047, 1.4, 0.2) { PlayedAt = 0.5 }), ("unlock", new Coins(3, 1300, 0.09)));
        // Those of the seasons are played at half volume, and softer still where they greet.
        Sounds("sounds/jingles",
            ("jingle_dungeon", new Jingle("1 1 5 4 3 1", 0.17, 196, Minor: true)), ("jingle_event", new Jingle("1 3 5 135 - 8") { PlayedAt = 0.5 }),
            ("jingle_birthday", new Jingle("5 5 6 5 8 7", 0.2) { PlayedAt = 0.5 }),
            ("jingle_easter", new Jingle("1 2 3 5 3 5 8", 0.12, 330) { PlayedAt = 0.5 }),
            ("jingle_halloween", new Jingle("1 3 2 1 - 0", 0.22, 220, Minor: true) { PlayedAt = 0.5 }),
            ("jingle_oktoberfest", new Jingle("1 5 3 5 1 5 135", 0.15, 233) { PlayedAt = 0.5 }),
            ("jingle_xmas", new Jingle("5 8 7 6 5 3 1", 0.16, 349) { PlayedAt = 0.5 }));
        // "stamp" is also a name in the mail bundle, with other numbers. The bundle is part of a
        // sound's identity.
        Sounds("sounds/account", ("stamp", new Thud(1.3, 0.25)));
        Sounds("sounds/mail", ("coo", new Murmur(310, 3, 1.25, -0.4, 0.05)), ("stamp", new Thud(1.6, 0.2)));
        Sounds("sounds/toilet", ("drop", new Gulp(1, 0.4, 0.1, 320)), ("flush", new Gulp(14, 2, 1.1, 190)), ("flush_try", new Creak(24, 0.5, 620)),
            ("washing_item", new Gulp(9, 1.3, 0.6)));
        // The three feeding sounds use one synth and its first number falls with the animal's
        // size: 190, 120, 66.
        Sounds("sounds/pets", ("feed_small", new Growl(190, 2, 0.5)), ("feed_medium", new Growl(120, 2, 0.6)), ("feed_big", new Growl(66, 1, 0.9)),
            ("open_egg", new Creak(50, 0.6, 1500)));
        // The four dice sounds differ in one number only, which keeps them alike and yet distinct.
        Sounds("sounds/shellgamer", ("cup_up", new Tick(900)), ("cup_down", new Thud(0.5, 0.3)), ("cup_move", new Creak(170, 0.22, 900)),
            ("dice_impact1", new Tick(1300)), ("dice_impact2", new Tick(1550)), ("dice_impact3", new Tick(1100)), ("dice_impact4", new Tick(1800)));
        Sounds("sounds/building", ("building_start", new Clang(520, 0.5, 0.6)), ("building_finish", new Jingle("1 5 8", 0.12)),
            ("building_cancel", new Creak(30, 0.5, 380)));
        // Finding a gem has a start and a result as two sounds, while wood, stone and experience
        // have one each.
        Sounds("sounds/fortress",
            ("harvest_wood", new Thud(0.9, 0.9)), ("harvest_stone", new Thud(1.5, 1)), ("harvest_exp", new Jingle("1 3 5", 0.09, 392)),
            ("harvest_gem_start", new Clang(880, 0.5, 0.8)), ("harvest_gem_found", new Coins(6, 2300, 0.07)));
        Sounds("sounds/underworld", ("harvest_gold", new Coins(7)), ("harvest_souls", new Growl(220, 1, 1)), ("use_heart", new Thud(1.4, 0.1)));
        // Success and failure are told apart by more than their notes: the failure is in minor and
        // gives its own second and third numbers.
        Sounds("sounds/expeditions",
            ("chest_open", new Creak(44, 0.7, 520, Slams: true) { Loudness = Loudness.Clear }), ("expedition_jingle_success", new Jingle("1 3 5 8 - 135")),
            ("expedition_jingle_failure", new Jingle("5 4 3 2 1", 0.2, 220, Minor: true)), ("expedition_result_01", new Jingle("1 5 8", 0.13)),
            ("expedition_result_02", new Jingle("1 3 5 8", 0.13, 294)));
        Sounds("sounds/options", ("ratchet", new Tick(1250, 4, 0.12)), ("cuckoo", new Jingle("5 3", 0.2, 523)));
        Sounds("sounds/catapult", ("catapult_launch", new Swing(1.8)), ("catapult_hit", new Crush(2, 260)));
        // The applause is a Tick like the click, but with 300 as its second number where the
        // ratchet has 4, and with its loudness set explicitly.
        Sounds("sounds/circus", ("circus_applause", new Tick(1500, 300, 2.2) { Loudness = Loudness.Clear }), ("circus_curtain", new Creak(230, 0.9, 1200)),
            ("circus_director_reward", new Jingle("1 3 5 3 8", 0.11)), ("circus_director_reward_clown", new Jingle("1 0 1 5 2", 0.12)));
        Sounds("sounds/worldboss", ("wb_shop_open_close", new Creak(36, 0.6, 420, Slams: true)));
        // These two fill bundles that are not listed above; without the calls, the sounds of
        // fights and mounts would be missing.
        FightSounds();
        MountSounds();
    }

    /// <summary>The good ones first, each side from the slowest to the fastest.</summary>
    void MountSounds()
    {
        // One name for the sounds, the list and the clip paths, so that the paths in the list
        // point into the bundle where the sounds are put.
        const string Bundle = "sounds/mountsounds";
        (string Name, Synth Synth)[] voices =
        [
            ("cow", new Growl(96, 1, 1.2)), ("horse", new Growl(150, 2, 0.8)), ("tiger", new Growl(64, 1, 1)), ("griffin", new Growl(410, 2, 0.7)),
            ("pig", new Growl(205, 3, 0.55)), ("wolf", new Growl(250, 1, 1.4)), ("raptor", new Growl(330, 3, 0.7)), ("dragon", new Growl(44, 1, 1.3)),
        ];
        // The same array makes the sounds and the list after them, so a voice cannot be in one and
        // missing from the other.
        Sounds(Bundle, voices);
        // The order of voices carries over into Mount: the first four are the good side, the last
        // four the evil one, so the pig is fifth. Adding a voice in the middle moves all later
        // ones.
        Put(Bundle, "MountSounds", Data(new { Mount = voices.Select(voice => new ClipRecipe($"{Bundle}/{voice.Name}")) }), twin: false);
    }

    /// <summary>
    /// Sounds of class abilities and companions, one bundle for each group.
    /// </summary>
    void FightSounds()
    {
        // The three results share their last two numbers, so only the notes tell them apart, and
        // the bad one is also in minor.
        Sounds("sounds/bard",
            ("bard_sound_bad", new Jingle("1 2", 0.1, 294, Minor: true)), ("bard_sound_medium", new Jingle("1 3 5", 0.1, 294)),
            ("bard_sound_good", new Jingle("135 - 246 135", 0.1, 294)));
        // Summoning and reviving a skeleton use the same synth with close numbers, while the dog
        // and golem share another, so each pair sounds related.
        Sounds("sounds/necromancer",
            ("necromancer_summon_skeleton", new Coins(6, 700, 0.06)), ("necromancer_summon_dog", new Growl(125, 2, 0.8)),
            ("necromancer_summon_golem", new Growl(58, 1, 1.2)),
            ("necromancer_revive_skeleton", new Coins(8, 640, 0.08)), ("necromancer_block_golem", new Thud(2, 0.9)));
        // Each stance has two sounds here. Only the smite sets its loudness.
        Sounds("sounds/paladinfightsounds",
            ("paladin_stance_defensive_block", new Clang(500, 0.9, 0.7)), ("paladin_stance_defensive_heal", new Jingle("1 5 8", 0.09, 523)),
            ("paladin_stance_offensive_attack", new Swing(1.3)), ("paladin_stance_offensive_smite", new Crush(1.5, 700) { Loudness = Loudness.Clear }));
        // All three companions speak through Murmur and differ just in its numbers, so a change to
        // that synth alters them together, along with the mail's "coo".
        Sounds("sounds/companions",
            ("companion_bertram", new Murmur(150, 3, 0.95, 0.8)), ("companion_markward", new Murmur(88, 3, 1.15, -0.3)),
            ("companion_kunigunde", new Murmur(215, 4, 0.88, 0.5)));
    }
}
