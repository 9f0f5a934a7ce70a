/*
 * Puts the tavern's pictures under their bundle and asset names: rooms, quest givers, gambler,
 * feast decorations, toilet and thirst bar. Fill is one straight run of Put calls, each joining
 * names to a recipe from Rest or Template. Where Rest gets an anonymous object, its properties
 * spell out fields by hand, often arrays whose length comes from Throne, QuestGivers or the
 * constants here.
 */
namespace KestroGames.Content;

sealed class TavernShelf : Shelf
{
    /// <summary>
    /// These set how many pictures questTabSprites and portraits hold, so the art must exist for as
    /// many.
    /// </summary>
    const int QuestTabs = 3, GamblerMoods = 4;

    /// <summary>Days on which something hangs from the beams.</summary>
    static readonly string[] feasts =
    [
        "anniversary_end", "anniversary_start", "blackfriday", "casino", "compensation1", "compensation2", "concord", "easter", "easter_end",
        "easter_start", "event100", "event101", "event102", "event103", "event104", "event105", "falldd_start", "fallgt_start", "falltc_end",
        "falltc_start", "fusion", "generic", "gtfall_end", "halloween", "laborday", "newyear", "octoberld_end", "octoberld_start", "oktoberfest",
        "pentecost", "serverstart", "serverstartbm", "springgt_start", "stpatrick", "summerdd_start", "summergt_end", "summergt_start",
        "summerrewardtrack", "summersale", "summerwb", "valentinesblessing", "valentinesday", "wintergt_start", "wintersale", "xmas_end",
        "xmas_start",
    ];

    public override void Fill()
    {
        Put($"tavern/basetavern{Q}", $"basetavernsprites{Q}", Rest("tavern", new
        {
            StreetSprites = Arts("tavern/street/day", "tavern/street/night", "tavern/street/winter", "tavern/street/winternight")
        }));
        // Portraits and heads both walk QuestGivers.Names in the same order, so one index means
        // the same giver in both arrays.
        Put($"tavern/tavernassets{Q}", $"tavernassets{Q}", Rest("tavern", new
        {
            LightsTemplate = Template("parts/TavernLights"), CandleHolderTemplate = Template("parts/TavernCandles"),
            questButtonSprites = Arts("tavern/questbuttonsprites", 2),
            QuestGiverPortraitSprites = Arts(QuestGivers.Names.Select(name => $"questgiver/{name}/portraitsprite")),
            QuestGiverHeadSprites = Arts(QuestGivers.Names.Select(name => $"questgiver/{name}/headsprite")),
        }));
        Put($"tavern/subscreensprites{Q}", $"TavernSubScreenSprites{Q}", Rest("tavern", new { portraits = Arts("tavern/portraits", GamblerMoods) }));
        Put("tavern/taverntabsprites", "taverntabsprites", Rest("tavern", new { questTabSprites = Arts("tavern/questtabsprites", QuestTabs) }), twin: false);
        Put($"tavern/events/advent{Q}", $"TavernScreenCandleHolderAdvent{Q}", Template("parts/AdventCandles"));
        // The feast's name serves as bundle and asset name alike: "easter" goes to
        // tavern/events/easter. All feasts share one back picture. The nulls are cast because an
        // anonymous object can't take a bare null.
        foreach (string feast in feasts)
            Put($"tavern/events/{feast}{Q}", $"{feast}{Q}",
                Rest("overlay", new { BackSprite = Art("overlay/tavernfeast"), FrontSprite = (Recipe?)null, CandeholderSprite = (Recipe?)null }));
        // Both looks have the same frame counts and differ in the folder of their art:
        // "toiletclean" reads toiletclean/toiletflashsprites.
        foreach (string look in new[] { "toilet", "toiletclean" })
            Put($"tavern/{look}sprites{Q}", Rest(look, new
            {
                ToiletFlashSprites = Arts($"{look}/toiletflashsprites", Throne.FlashFrames),
                WashingFlashSprites = Arts($"{look}/washingflashsprites", Throne.FlashFrames),
                ToiletItemSplash = Arts($"{look}/toiletitemsplash", Throne.SplashFrames)
            }));
        foreach (string layout in new[] { "portrait", "landscape" }) Put($"ui/progressbarassets_{layout}", Rest("thirst"), twin: false);
        Put("ui/progressbaroverlay", Rest("thirst"), twin: false);
    }
}
