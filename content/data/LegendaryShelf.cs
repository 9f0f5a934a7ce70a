namespace KestroGames.Content;

/// <summary>Blessings, mishaps, gems of fate and containers of the legendary dungeon.</summary>
sealed class LegendaryShelf : Shelf
{
    public override void Fill()
    {
        Put($"dot/buffs{Q}", $"buffs{Q}", Data(new
        {
            EmptyBuffSlot = Art("blessing/slot"), EmptyDebuffSlot = Art("mishap/slot"), Fallback = Art("blessing/slot"),
            Sprites = Range(1, Blessings.Helping).Select(number => Art($"blessing/{number}").As($"buff_{number}")).Concat(Range(1,
                Blessings.Hindering).Select(number => Art($"mishap/{number}").As($"debuff_{number}"))),
        }));
        Put($"dot/gemsoffate{Q}", $"gemsoffate{Q}", Data(new { GemsOfFate = Arts("fategem", FateGems.Count) }));
        Put($"dot/doors{Q}", $"doors{Q}", Rest("door"));
        Put($"dot/doorsspecial{Q}", $"doorsspecial{Q}", Rest("door"));
        Put($"dot/traps{Q}", $"traps{Q}", Rest("trap"));
        Put($"dot/overviewassets{Q}", $"dotoverviewassets{Q}",
            Rest("legendary", new { ClosedDoor = Art("door/doorlocked"), OpenDoor = Art("door/doorclosedhalf") }));
        Put("dot/ui", "dotui", Rest("legendary"), twin: false);
        Put($"dot/win{Q}", $"win{Q}",
            Rest("legendary", new
            {
                Background = Art("legendaryroom/dragontemple/1/eventroom"), Foreground = Art("legendary/glowfront"),
                ChestClosed = Art("container/2/closed"), ChestOpened = Art("container/2/open")
            }));
        foreach (string set in new[] { "ModeSelectSprites", "ModeSelectPortraitSprites", "ModeSprites", "MultiRewardSprites" })
            Put($"dot/{set.ToLowerInvariant()}{Q}",
            $"Dot{set}{Q}", Rest("legendary"));
        Put($"dot/dotintrosprites{Q}", $"dotintrosprites{Q}", Data(new { Background = Art("legendaryroom/treat/1/eventroom") }));
        foreach (string theme in LegendaryRooms.Themes)
            Put($"dot/{theme}_introsprites{Q}", $"dotintrosprites{Q}", Data(new { Background = Art($"legendaryroom/{theme}/1/eventroom") }));
        Put($"skeleton{Q}", $"skeletonsprites{Q}", Data(new { Sprites = new[] { Art("monster/skeleton/1") } }));
        foreach (string theme in LegendaryRooms.Themes)
            foreach (int level in Range(1, LegendaryRooms.Levels))
                foreach (string look in theme == "birthday" && level == LegendaryRooms.Levels ? new[] { "a", "b" } : [""])
                    Put($"dot/{theme}_rooms{level:00}{look}{Q}", $"rooms{level:00}{look}{Q}", Rest($"legendaryroom/{theme}/{level}"));
        foreach (var (number, variants) in SpecialRooms.All)
            foreach (string variant in Range(1, variants > 1 ? variants : 0).Select(variant => $"/{variant}").Prepend(""))
                Put($"dot/specialroom{number:00}{variant.Replace('/', '_')}{Q}",
                    Rest($"specialroom/{number}{variant}", new { AdditionalOverlays = Arts(SpecialRooms.Extras(number)) }));
        foreach (int number in Containers.Numbers) Put($"container{Q}/c{number}{Q}", $"container{number}{Q}",
            Data(new { Sprites = Arts($"container/{number}/closed", $"container/{number}/open") }));
    }
}
