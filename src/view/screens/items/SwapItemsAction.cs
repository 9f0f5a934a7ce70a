namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Exchanges all that the character wears with what the doll wears.</summary>
public sealed class SwapItemsAction(DragDropArea selectedDummy) : AUIAction
{
    protected override void DoExecute() => new PlayerSwitchItemsRequest(selectedDummy).Execute();
}
