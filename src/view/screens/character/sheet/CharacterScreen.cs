namespace KestroGames.Varnquist.View.Screens;

/// <summary>The own sheet with the open backpack beside it. Upright there is only the sheet.</summary>
public sealed class CharacterScreen : AInventoryScreen<CharacterScreenProperties>
{
    [Bound] Image vanityGraphic = null!;

    public override ScreenType Type => ScreenType.Character;
    public override NavigationSection NavigationSection => NavigationSection.Character;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetBackpackVanity(), .. CharacterPortraitScreen.ContentFor(GameModel)];

    public override ACommand? AfterCloseClickedAction => Properties.SourceScreenInfo?.SourceScreenType switch
    {
        ScreenType.DungeonEnd or ScreenType.DotMultiReward => new EnterDungeonAction(isRespawn: false, openedFromInteraction: false),
        ScreenType.ExpeditionsMonster => new EnterExpeditionsAction(),
        _ => base.AfterCloseClickedAction,
    };

    /// <summary>The sheet opens only now that the screen before has closed, which takes its way of judging items along.</summary>
    public override void OnOpenScreen()
    {
        vanityGraphic.Sprite = ContentManager.GetContent<SpriteArray>(ContentIdentifierHelper.GetBackpackVanity())?.Sprites.FirstOrDefault();
        new ShowPlayerCommand(GameModel.Players.Own.Name, ScreenPosition.Left, CharacterScreenMode.Own, Properties.ForceTab).Execute();
        BackpackPanel.Instance?.OpenBackpack(Type);
        SoundPlayer.LoadAndPlay("sounds/misc/backpack", restartExisting: true);
    }

    public override void OnRefocusScreen() => BackpackPanel.Instance?.OpenBackpack(Type);

    public override void OnCloseScreen() => BackpackPanel.Instance?.ClosePanel();
}
