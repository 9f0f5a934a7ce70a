namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the rankings of circus, guild tournament and world boss do alike beside their lists.</summary>
static class EventRankingHelper
{
    /// <summary>For a screen that has preloaded them.</summary>
    public static EventRankingSprites Sprites => ContentManager.GetContent<EventRankingSprites>(ContentIdentifierHelper.GetEventRankingSprites())!;

    /// <summary>Puts the cup of the own bracket on the button that leads to the rewards; none outside the brackets.</summary>
    public static void ShowCup(CenterIconText button, EventBracket? own, EventBracketSprites cups)
    {
        var cup = own == null ? null : cups.GetBracketIcon(own.Number);
        button.Icon.Object.Active = cup != null;
        button.Setup(cup, LocaProvider.Localize("reward_dialog_title"), button.Spacing, button.Padding);
    }

    /// <summary>Opens the list of what each bracket wins.</summary>
    /// <param name="row">In place of the dialog's own.</param>
    public static void OpenRewards(EventBracketSprites cups, IReadOnlyList<EventBracket> brackets, EventBracket? own, string titleID, string infoID,
        GuildTournamentRewardPreviewItem? row = null)
    {
        var preview = new RewardPreviewScreenProperties(Sprites, cups, brackets, own, titleID, infoID, row);
        new OpenDialogAction<RewardPreviewScreenProperties>(ScreenType.GuildTournamentRewardPreview, preview).Execute();
    }
}
