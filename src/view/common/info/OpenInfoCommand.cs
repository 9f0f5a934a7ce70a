/*
 * Opens the info screen with properties that the constructors gather: either a whole accordion
 * state or one expanded tab, and perhaps a player. What depends on the companion is filled in only
 * when the command runs.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a page of the help.</summary>
public sealed class OpenInfoCommand : OpenDialogAction<InfoScreenProperties>
{
    readonly InfoScreenProperties properties;

    public OpenInfoCommand(InfoType infoType, PopupType popupType, AccordionState accordionState, Player? player = null)
        : this(new() { Type = infoType, AccordionState = accordionState, Player = player }, popupType) { }

    /// <param name="expandedTab">The one tab that is open first.</param>
    public OpenInfoCommand(InfoType infoType, PopupType popupType, int expandedTab, Player? player = null)
        : this(new() { Type = infoType, ExpandedTab = expandedTab, Player = player }, popupType) { }

    OpenInfoCommand(InfoScreenProperties properties, PopupType popupType)
        : base(ScreenType.Info, properties, popupType, hideChat: false) => this.properties = properties;

    /// <summary>Makes a page about a character one about a companion.</summary>
    public CompanionType CompanionType { get; set; }

    public override bool CanExecute => base.CanExecute && properties.Type != InfoType.None;

    protected override void DoExecute()
    {
        // The base got this same object in the constructor, so what is written here must stand
        // before base.DoExecute runs; CompanionType is set only after construction.
        properties.CompanionType = CompanionType;
        // A tower companion that GetCompanion finds comes first, then the page's player, then the
        // own player.
        properties.AttributeHolder = (CompanionType.IsTowerCompanion() ? PlayerHelper.GetCompanion(GameModel, CompanionType) : null)
            ?? (IAttributeHolder)(properties.Player ?? GameModel.Players.Own);
        base.DoExecute();
    }
}
