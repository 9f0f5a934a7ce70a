namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the screens that show equipment and backpack.</summary>
public abstract class AInventoryScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    /// <summary>In portrait a sheet fills the screen, and leads back to where it was opened from.</summary>
    public override ACommand? AfterCloseClickedAction =>
        (ScreenManager.IsPortrait && this is ICharacterSheet sheet ? VQSourceScreenInfo.GetAfterCloseAction(sheet.SourceScreenInfo) : null)
            ?? base.AfterCloseClickedAction;

    /// <summary>Opens the hero's sheet in the left half. Upright there is no room for it.</summary>
    protected void ShowSheetBeside()
    {
        if (ScreenManager.IsLandscape) new ShowPlayerCommand(GameModel.Players.Own.Name, ScreenPosition.Left, CharacterScreenMode.Own).Execute();
    }

    /// <summary>Tells, until the screen is hidden, when somebody else's equipment is shown: a companion's, the doll's or the hero's again.</summary>
    protected void FollowWearer(Action changed)
    {
        var bus = EventBus.Instance;
        bus.OnCompanionChangedEvent += OnChanged;
        bus.OnInventoryDisplayChangedEvent += OnChanged;
        OnHiding(() =>
        {
            bus.OnCompanionChangedEvent -= OnChanged;
            bus.OnInventoryDisplayChangedEvent -= OnChanged;
        });

        void OnChanged(CompanionType wearer) => changed();
    }
}
