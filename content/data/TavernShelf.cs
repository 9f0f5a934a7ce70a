namespace KestroGames.Content;

sealed class TavernShelf : Shelf
{
    const int QuestTabs = 3, GamblerMoods = 4;

    public override void Fill()
    {
        Put($"tavern/basetavern{Q}", $"basetavernsprites{Q}", Rest("tavern"));
        Put($"tavern/tavernassets{Q}", $"tavernassets{Q}", Rest("tavern", new
        {
            LightsTemplate = Template("tavern/parts/Lights"), CandleHolderTemplate = Template("tavern/parts/Candles"), questButtonSprites = Arts("tavern/questbuttonsprites", 2),
            QuestGiverPortraitSprites = Arts(QuestGivers.Names.Select(name => $"questgiver/{name}/portraitsprite")),
            QuestGiverHeadSprites = Arts(QuestGivers.Names.Select(name => $"questgiver/{name}/headsprite")),
        }));
        Put($"tavern/subscreensprites{Q}", $"TavernSubScreenSprites{Q}", Rest("tavern", new { portraits = Arts("tavern/portraits", GamblerMoods) }));
        Put("tavern/taverntabsprites", "taverntabsprites", Rest("tavern", new { questTabSprites = Arts("tavern/questtabsprites", QuestTabs) }), twin: false);
        Put($"tavern/events/advent{Q}", $"TavernScreenCandleHolderAdvent{Q}", Template("tavern/parts/AdventCandles"));
        foreach (string look in new[] { "toilet", "toiletclean" })
            Put($"tavern/{look}sprites{Q}", Rest(look, new { ToiletFlashSprites = Arts($"{look}/toiletflashsprites", Throne.FlashFrames), WashingFlashSprites = Arts($"{look}/washingflashsprites", Throne.FlashFrames), ToiletItemSplash = Arts($"{look}/toiletitemsplash", Throne.SplashFrames) }));
        foreach (var layout in new[] { "portrait", "landscape" }) Put($"ui/progressbarassets_{layout}", Rest("thirst"), twin: false);
        Put("ui/progressbaroverlay", Rest("thirst"), twin: false);
    }
}
