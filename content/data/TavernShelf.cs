namespace KestroGames.Content;

sealed class TavernShelf : Shelf
{
    const int QuestTabs = 3;

    public override void Fill()
    {
        Put($"tavern/basetavern{Q}", $"basetavernsprites{Q}", Rest("tavern"));
        Put("tavern/taverntabsprites", "taverntabsprites", Rest("tavern", new { questTabSprites = Arts("tavern/questtabsprites", QuestTabs) }), twin: false);
        foreach (var layout in new[] { "portrait", "landscape" }) Put($"ui/progressbarassets_{layout}", Rest("thirst"), twin: false);
        Put("ui/progressbaroverlay", Rest("thirst"), twin: false);
    }
}
