namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows what waits behind today's door of the advent calendar.</summary>
public sealed class OpenAdventsCalendarScreenCommand()
    : OpenDialogAction<NullScreenProperties>(ScreenType.AdventsCalendar, NullScreenProperties.Properties, PopupType.Automatic)
{
    [TownDialog(TownDialogType.AdventsCalendar)]
    static ACommand OfferInTown(GameModel model) => new OpenAdventsCalendarScreenCommand();
}
