/*
 * Puts the bundles of the legendary dungeon in four groups: floors by theme, special rooms, things
 * found in rooms, and screens. Many assets share one name across several bundles, such as the
 * rooms of different themes, so there only the bundle's name tells them apart. Special rooms are
 * not listed here but derived from the picture names that SpecialRooms gives. Counts and themes
 * come from the classes that own them, so a change there changes what is put here.
 */
namespace KestroGames.Content;

/// <summary>The pictures of the legendary dungeon.</summary>
sealed class LegendaryShelf : Shelf
{
    public override void Fill()
    {
        PutRooms();
        PutSpecialRooms();
        PutContents();
        PutScreens();
    }

    void PutRooms()
    {
        // The last floor is named apart from the rest because one theme has two looks for it.
        const int Last = LegendaryRooms.Floors;
        // The first theme's gate is put a second time under a name without a theme.
        Put($"dot/dotintrosprites{Q}", Data(new { Background = Art($"legendaryroom/{LegendaryRooms.Themes.First()}/gate") }));
        foreach (string theme in LegendaryRooms.Themes)
        {
            Put($"dot/{theme}_introsprites{Q}", $"dotintrosprites{Q}", Data(new { Background = Art($"legendaryroom/{theme}/gate") }));
            foreach (int floor in Range(1, Last - 1)) PutFloor(theme, $"{floor:00}", floor);
            // With ten floors, the theme with two looks gets "10b" from picture folder 10 and,
            // after the loop, "10a" from folder 11; other themes get a plain "10".
            PutFloor(theme, theme == LegendaryRooms.WithTwoLooks ? $"{Last:00}b" : $"{Last:00}", Last);
        }
        PutFloor(LegendaryRooms.WithTwoLooks, $"{Last:00}a", Last + 1);
    }

    /// <summary>
    /// The name is text and the floor a number because they can differ: "a" and "b" exist only in
    /// the name, and the picture folder follows the number.
    /// </summary>
    void PutFloor(string theme, string name, int floor) => Put($"dot/{theme}_rooms{name}{Q}", $"rooms{name}{Q}", Rest($"legendaryroom/{theme}/{floor}"));

    /// <summary>A set holds the pictures that its room has, each in the field of its name.</summary>
    void PutSpecialRooms()
    {
        const string Extras = "additionaloverlays";
        var pictures = new SpecialRooms().Examples.Select(name => new ArtName(name));
        // A room with variants gets one set for each: room 3 with variant 2 goes to
        // "specialroom03_2", a room without to "specialroom03".
        foreach (var set in pictures.GroupBy(name => name.Number(2) > 0 ? $"{name.Number(1):00}_{name[2]}" : $"{name.Number(1):00}"))
        {
            // The last part of a picture's name becomes its field, so two pictures in one set that
            // end alike make ToDictionary throw. The lambda states Recipe as its result so that
            // the dictionary can also take the list added next.
            var fields = set.Where(name => name[2] != Extras).ToDictionary(name => name[name.Count - 1], Recipe (name) => Art(name.Full));
            // Extra overlays share one field as a list. The field is set even when a room has
            // none.
            fields[Extras] = Arts(set.Where(name => name[2] == Extras).Select(name => name.Full));
            Put($"dot/specialroom{set.Key}{Q}", Data(fields));
        }
    }

    void PutContents()
    {
        Put($"dot/doors{Q}", Rest("door"));
        Put($"dot/doorsspecial{Q}", Rest("door"));
        Put($"dot/traps{Q}", Rest("trap"));
        Put($"skeleton{Q}", $"skeletonsprites{Q}", Data(new { Sprites = Arts("monster/skeleton/1") }));
        foreach (int number in Containers.Numbers)
        {
            // The mimic has a picture for the closed state only, so asking for the others would
            // name pictures outside its set.
            string[] states = number == Containers.Mimic ? ["closed"] : ["closed", "open", "emptied"];
            Put($"container{Q}/c{number}{Q}", $"container{number}{Q}", Data(new { Sprites = Arts(states.Select(state => $"container/{number}/{state}")) }));
        }
        Put($"dot/effects{Q}", $"containerdust{Q}", Data(new { Sprites = Arts("container/dust", Containers.DustFrames) }));
    }

    void PutScreens()
    {
        // The pictures are renamed from their paths to "buff_1", "debuff_1" and so on, which keeps
        // the two kinds apart once they are joined in one list.
        var blessings = Range(1, Blessings.Helping).Select(number => Art($"blessing/{number}").As($"buff_{number}"));
        var mishaps = Range(1, Blessings.Hindering).Select(number => Art($"mishap/{number}").As($"debuff_{number}"));
        Put($"dot/buffs{Q}", Data(new
        {
            EmptyBuffSlot = Art("blessing/slot"), EmptyDebuffSlot = Art("mishap/slot"), Fallback = Art("blessing/slot"), Sprites = blessings.Concat(mishaps),
        }));
        Put($"dot/gemsoffate{Q}", Data(new { GemsOfFate = Arts("fategem", FateGems.Count) }));
        Put("dot/ui", "dotui", Rest("legendary"), twin: false);
        Put($"dot/overviewassets{Q}", $"dotoverviewassets{Q}", Rest("legendary"));
        Put($"dot/dotmodeselectbg{Q}", $"dot_modi_portal{Q}", Art("legendary/portal"));
        foreach (string layout in (string[])["landscape", "portrait"]) Put($"dot/map_ui_{layout}{Q}", Art("legendary/board"));
        // Only the bundle's name is lowered: "dot/modesprites" holds the asset "DotModeSprites",
        // each followed by Q.
        foreach (string set in (string[])["ModeSelectSprites", "ModeSelectPortraitSprites", "ModeSprites", "MultiRewardSprites"])
            Put($"dot/{set.ToLowerInvariant()}{Q}", $"Dot{set}{Q}", Rest("legendary"));
        Put($"dot/win{Q}", Rest("legendary", new { Background = Art("legendary/treasury"), Foreground = Art("legendary/hoard") }));
        // The four bundles hold an asset of the same name, so one can stand in for another by
        // bundle alone.
        foreach (string theme in (string[])["treat", "vevuzu", "wizard", "birthday"])
            Put($"dot/{theme}_win_overlay{Q}", $"win_overlay{Q}", Art($"legendary/victory/{theme}"));
    }
}
