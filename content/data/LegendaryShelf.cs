namespace KestroGames.Content;

/// <summary>The pictures of the legendary dungeon.</summary>
sealed class LegendaryShelf : Shelf
{
    public override void Fill()
    {
        PutRooms();
        PutContents();
        PutScreens();
    }

    void PutRooms()
    {
        const int Last = LegendaryRooms.Floors;
        foreach (string theme in LegendaryRooms.Themes)
        {
            Put($"dot/{theme}_introsprites{Q}", $"dotintrosprites{Q}", Data(new { Background = Art($"legendaryroom/{theme}/gate") }));
            foreach (int floor in Range(1, Last - 1)) PutFloor(theme, $"{floor:00}", floor);
            PutFloor(theme, theme == LegendaryRooms.WithTwoLooks ? $"{Last:00}b" : $"{Last:00}", Last);
        }
        PutFloor(LegendaryRooms.WithTwoLooks, $"{Last:00}a", Last + 1);
    }

    void PutFloor(string theme, string name, int floor) => Put($"dot/{theme}_rooms{name}{Q}", $"rooms{name}{Q}", Rest($"legendaryroom/{theme}/{floor}"));

    void PutContents()
    {
        Put($"dot/doors{Q}", Rest("door"));
        Put($"dot/doorsspecial{Q}", Rest("door"));
        Put($"dot/traps{Q}", Rest("trap"));
        Put($"skeleton{Q}", $"skeletonsprites{Q}", Data(new { Sprites = Arts("monster/skeleton/1") }));
        foreach (var (number, variants) in SpecialRooms.All)
            foreach (string variant in Range(1, variants > 1 ? variants : 0).Select(variant => $"/{variant}").Prepend(""))
                Put($"dot/specialroom{number:00}{variant.Replace('/', '_')}{Q}",
                    Rest($"specialroom/{number}{variant}", new { AdditionalOverlays = Arts(SpecialRooms.Extras(number)) }));
        foreach (int number in Containers.Numbers)
        {
            string[] states = number == Containers.Mimic ? ["closed"] : ["closed", "open"];
            Put($"container{Q}/c{number}{Q}", $"container{number}{Q}", Data(new { Sprites = Arts(states.Select(state => $"container/{number}/{state}")) }));
        }
        Put($"dot/effects{Q}", $"containerdust{Q}", Data(new { Sprites = Arts("container/dust", Containers.DustFrames) }));
    }

    void PutScreens()
    {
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
        foreach (string set in (string[])["ModeSelectSprites", "ModeSelectPortraitSprites", "ModeSprites", "MultiRewardSprites"])
            Put($"dot/{set.ToLowerInvariant()}{Q}", $"Dot{set}{Q}", Rest("legendary"));
        Put($"dot/win{Q}", Rest("legendary", new { Background = Art("legendary/treasury"), Foreground = Art("legendary/hoard") }));
        foreach (string theme in (string[])["treat", "vevuzu", "wizard", "birthday"])
            Put($"dot/{theme}_win_overlay{Q}", $"win_overlay{Q}", Art($"legendary/victory/{theme}"));
    }
}
