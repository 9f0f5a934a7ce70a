namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the blacksmith at one of her services with an item on the anvil, or turns to them if she is open.</summary>
public sealed class OpenBlacksmithCommand(ItemEvaluationContext context, ItemInfos? toStage) : AUIAction
{
    protected override void DoExecute() => _ = (context, toStage); // shell
}
