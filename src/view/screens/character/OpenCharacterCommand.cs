namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the own sheet with the backpack. In landscape, asking once more turns to the next companion.</summary>
public class OpenCharacterCommand : AUIAction
{
    public VQSourceScreenInfo? SourceScreenInfo { get; init; }

    /// <summary>Who is shown first; without it, who was shown last.</summary>
    public CompanionType? CompanionType { get; init; }

    protected virtual CharacterTab ForceTab => CharacterTab.None;

    public static bool IsInCharacterScreen() => screenManager.IsOpen(ScreenType.Character) || screenManager.IsOpen(ScreenType.CharacterPortrait);

    protected override void DoExecute()
    {
        if (CompanionType is { } first) CharacterScreenProperties.LastCompanion = first;
        var own = GameModel.Players.Own;
        if (ScreenManager.IsPortrait)
        {
            new ShowPlayerCommand(own.Name, ScreenPosition.Default, CharacterScreenMode.Own, ForceTab, sourceScreenInfo: SourceScreenInfo).Execute();
            return;
        }
        // A screen that still loads has no sheet to turn.
        if (screenManager.CurrentScreenType == ScreenType.Character && ShowCompanionCommand.IsSheetOpen && ShowCompanionCommand.TryShowNextCompanion()) return;
        var properties = new CharacterScreenProperties(own, GameModel.Guilds.Own, CharacterScreenMode.Own, tab: ForceTab)
        {
            SourceScreenInfo = SourceScreenInfo,
        };
        new OpenScreenAction<CharacterScreenProperties>(ScreenType.Character, properties).Execute();
    }

    [Opens(NavigationSection.Character)]
    [Opens(NavigationSection.OwnCharacter, ByKey = true)]
    static ACommand Open() => new OpenCharacterCommand();
}
