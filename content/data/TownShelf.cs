/*
 * Puts the town's pictures under their names: the views by season and hour, the moving guards,
 * flags and smoke, and the portals. Fill goes through them once and leaves repeated shapes to two
 * helpers, Guard for the frames of a guard and Gate for portals whose special pictures are set to
 * null.
 */
namespace KestroGames.Content;

sealed class TownShelf : Shelf
{
    public override void Fill()
    {
        // Each look needs three spellings: a folder for the art, a suffix for the bundle and a
        // title for the asset. Night reads town/night and becomes TownSprites with Night in bundle
        // townsprites with night. Slices and overlays are equally many in all four.
        foreach (var (look, suffix, title) in new[]
        {
            ("", "", ""), ("/winter", "winter", "Winter"), ("/night", "night", "Night"), ("/winternight", "winternight", "WinterNight")
        })
            Put($"town/townsprites{suffix}{Q}", $"TownSprites{title}{Q}",
                Rest($"town{look}",
                    new { backgrounds = Arts($"town{look}/backgrounds", TownMap.Slices), overlays = Arts($"town{look}/overlays", TownMap.Overlays) }));
        // The second guard alone has frames for day and for night. Both sets take their counts
        // from the same TownGuard constants, so they stay equally long.
        Put($"town/townanimationsprites{Q}", $"townanimationsprites{Q}", Rest("townanimation", new
        {
            Guard1IdleFrames = Guard("1/idle", TownGuard.IdleFrames), Guard1ReactionFrames = Guard("1/reaction", TownGuard.ReactionFrames),
            Guard2IdleDayFrames = Guard("2/idle", TownGuard.IdleFrames), Guard2ReactionDayFrames = Guard("2/reaction", TownGuard.ReactionFrames),
            Guard2IdleNightFrames = Guard("2/idlenight", TownGuard.IdleFrames), Guard2ReactionNightFrames = Guard("2/reactionnight", TownGuard.ReactionFrames),
            Guard3IdleFrames = Guard("3/idle", TownGuard.IdleFrames), Guard3ReactionFrames = Guard("3/reaction", TownGuard.ReactionFrames),
            Flag1 = Arts("townanimation/flag1", TownAnimations.FlagFrames), Flag2 = Arts("townanimation/flag2", TownAnimations.FlagFrames),
            ChimneySmoke = Arts("townanimation/smoke", TownAnimations.SmokeFrames),
        }));
        Put($"yellowportalsprites{Q}", Rest("overlay", new { YellowPortalFrameSprites = Arts("overlay/yellowportal", Overlays.PortalFrames) }));
        Put($"animatedoverlaysprites{Q}", Rest("overlay",
            new { CoinFrameSprites = Arts("overlay/coin", Overlays.CoinFrames), BluePortalFrameSprites = Arts("overlay/blueportal", Overlays.PortalFrames) }));
        Put($"town/defaultportal{Q}", $"DefaultTownPortalSprites{Q}", Rest("townportal/default"));
        Put($"town/opensoonportal{Q}", $"OpenSoonPortal{Q}", Rest("townportal/opensoon"));
        Put($"gt/portal{Q}", $"gt_portal{Q}", Rest("townportal/gt"));
        // These three need their names written out, since bundle, asset and art folder don't
        // follow from one word.
        foreach (var (bundle, asset, look) in new[] { ("travelingdungeon/tdportal", "travelingdungeon_portal", "td"),
            ("circus/circus_portal", "circus_portal", "circus"), ("worldboss/wbportal", "WorldBossPortalSprites", "wb") }) Gate(bundle, asset, look);
        // Here the dungeon's name yields all three, so a name added to TownPortals.Dungeons needs
        // only its art in townportal.
        foreach (string dungeon in TownPortals.Dungeons) Gate($"dot/{dungeon}_portal", $"{dungeon}_portal", dungeon);
    }

    /// <summary>
    /// The first argument holds the guard's number and the action: "2/idlenight" becomes
    /// townanimation/guard2/idlenight.
    /// </summary>
    ArtsRecipe Guard(string guard, int frames) => Arts($"townanimation/guard{guard}", frames);

    /// <summary>A portal with nothing before it.</summary>
    void Gate(string bundle, string asset, string look) =>
        Put($"{bundle}{Q}", $"{asset}{Q}", Rest($"townportal/{look}", new { special = (object?)null, specialNight = (object?)null }));
}
