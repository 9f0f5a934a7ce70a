namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows a player's sheet: beside the current screen, or in portrait in its place.</summary>
/// <param name="mode">None shows an empty sheet.</param>
/// <param name="openSubscreenAction">Runs once the sheet has been opened beside the current screen.</param>
/// <param name="serverDomainProvider">For a player of another world.</param>
public sealed class ShowPlayerCommand(string? playerName, ScreenPosition position, CharacterScreenMode mode, CharacterTab forceTab = CharacterTab.None,
    ACommand? openSubscreenAction = null, VQSourceScreenInfo? sourceScreenInfo = null,
    CharacterAttributeTab.Actions attributeTabActions = CharacterAttributeTab.Actions.Default, ServerDomainProvider? serverDomainProvider = null) : AUIAction
{
    bool IsComparison => position == ScreenPosition.Left && sourceScreenInfo?.SourceScreenType
        is ScreenType.HallOfFame or ScreenType.GlobalHallOfFame or ScreenType.Inbox or ScreenType.Mail or ScreenType.GuildHUB;

    protected override void DoExecute()
    {
        var isAwaited = OpeningRequests.WatchLatest(position);
        if (mode == CharacterScreenMode.None)
        {
            Show(null);
            return;
        }
        GameModel.Players.GetPlayerFromMemoryOrRequest(playerName ?? "", ShowIfStillWanted, provider: serverDomainProvider);

        // A late answer must cover neither the screen that the player has gone on to nor the sheet that he has chosen since.
        void ShowIfStillWanted(Player? player)
        {
            if (isAwaited()) Show(player);
        }
    }

    void Show(Player? player)
    {
        var properties = new CharacterScreenProperties(player, GuildOf(player), mode, CompanionType.None, forceTab, attributeTabActions)
        {
            SourceScreenInfo = sourceScreenInfo,
            IsCompareView = ScreenManager.IsLandscape && IsComparison,
        };
        if (ScreenManager.IsPortrait)
        {
            new OpenScreenAction<CharacterScreenProperties>(ScreenType.CharacterPortrait, properties).Execute();
            return;
        }
        new OpenSubscreenAction<CharacterScreenProperties>(ScreenType.CharacterPortrait, properties, position).Execute();
        openSubscreenAction?.Execute();
    }

    Guild? GuildOf(Player? player) => player switch
    {
        OwnPlayer => GameModel.Guilds.Own,
        { GuildName: var name, World: var world } => GameModel.Guilds.GetGuild(new WorldIdentity(name, world)),
        null => null,
    };
}
