namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the guild's screens and dialogs.</summary>
public abstract class AGuildScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    public override NavigationSection NavigationSection => NavigationSection.Guild;
    public override string AmbientSound => "guild";
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(GuildHubSprites)), COASprites.Identifier];

    /// <summary>Only for what is opened from the own guild's hub.</summary>
    protected Guild OwnGuild => GameModel.Guilds.Own!;

    /// <summary>Upright, a tab is a dialog, which has made way for this one: the command that brings it back.</summary>
    protected ACommand? BackToTab(ScreenType tab) =>
        ScreenManager.IsPortrait && GameModel.Guilds.Own is { } guild ? new OpenDialogAction<GuildScreenProperties>(tab, new(guild)) : null;
}
