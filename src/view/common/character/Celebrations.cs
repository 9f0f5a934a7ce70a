namespace KestroGames.Varnquist.View.Screens;

/// <summary>What a fight has left to celebrate when a screen of its own tells the result.</summary>
public static class Celebrations
{
    /// <summary>Lets the held achievements and unlocks arrive. A new level goes before an unlocked feature.</summary>
    public static void AfterResult(GameModel model, bool showLevelUp)
    {
        bool isInGame = model.IsLoggedIntoCharacter();
        if (isInGame && showLevelUp) new OpenPlayerLevelUpCommand(new()) { ForceOpen = true }.Execute();
        foreach (string type in (string[])["achievement", "unlockfeature"])
            model.PostponedResponses.RemovePostponedMessageType(type, handlePostponedMessages: true);
        if (!isInGame || showLevelUp) return;
        if (OpenFeatureUnlockedCommand.TryCreate(model.Players.Own.FeatureUnlocks, model, out var unlocked)) unlocked.Execute();
    }
}
