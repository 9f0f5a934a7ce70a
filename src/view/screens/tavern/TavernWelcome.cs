namespace KestroGames.Varnquist.View.Components;

/// <summary>What a player is told as he comes into the tavern: how things begin, that a door has opened, and that there are two kinds of quests.</summary>
static class TavernWelcome
{
    const string SeenAdventureChoice = "seenAdventureChoice";

    static bool HasShownTutorialThisSession { get; set; }
    static bool WasTavernOpen { get; set; }

    /// <param name="speaker">Who gives the first advice, if anybody is there.</param>
    /// <returns>Whether the player can look around: nothing took him elsewhere.</returns>
    public static bool Greet(GameModel model, TavernQuestgivers speaker)
    {
        if (TryShowTutorial(model, speaker) || TryShowToilet(model)) return false;
        TryOfferQuestSystems(model);
        WasTavernOpen = true;
        return true;
    }

    public static bool TryShowTutorial(GameModel model, TavernQuestgivers speaker)
    {
        if (HasShownTutorialThisSession || !Restrictions.ShowGameEntryTutorial(model)) return false;
        if (new OpenComicCommand(ComicType.Tavern, debugOpen: false).TryExecute()) return true;
        HasShownTutorialThisSession = true;
        new OpenDialogAction(new()
        {
            TitelTextID = "tutorial_quest_giver_title",
            ContentTextID = "tutorial_quest_giver_text",
            Speaker = speaker.IsAnybodyThere ? ContentManager.GetContent<TavernAssets>()?.GetQuestGiverPortrait(speaker.QuestGiverIndex) : null,
        }, PopupType.Automatic).Execute();
        return true;
    }

    static bool TryShowToilet(GameModel model) =>
        OpenFeatureUnlockedCommand.TryCreate(model.Players.Own.FeatureUnlocks, model, out var command, [UnlockType.Toilet]) && command.TryExecute();

    /// <summary>Tells once that the tavern can offer quests in place of expeditions.</summary>
    static void TryOfferQuestSystems(GameModel model)
    {
        if (Preferences.Has(SeenAdventureChoice) || WasTavernOpen || model.UserSettings.UseOldQuests || !Restrictions.CanSwitchToOldQuests(model)) return;
        new OpenDialogAction(new()
        {
            TitelTextID = "adventure_change_title",
            ContentTextID = "adventure_change_text",
            OkTextID = "options_title",
            ToggleTextID = "tip_never_show_again",
            OKWithToggleAction = never =>
            {
                Remember(never);
                new OpenOptionsCommand(OptionScreenTab.Settings, SettingsTab.Character).Execute();
            },
            CloseWithToogleAction = Remember,
        }, PopupType.Automatic, hideChat: false).Execute();

        static void Remember(bool never)
        {
            if (never) Preferences.SetInt(SeenAdventureChoice, 1);
        }
    }

    /// <summary>The next player is new here.</summary>
    public static void Forget() => HasShownTutorialThisSession = WasTavernOpen = false;
}
