namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the blacksmith at one of her services with an item on the anvil, or turns to them if she is open.</summary>
public sealed class OpenBlacksmithCommand(ItemEvaluationContext context, ItemInfos? toStage) : AUIAction
{
    public override bool CanExecute => base.CanExecute && Restrictions.CanHaveBlacksmith(GameModelManager.CurrentGameModel);

    protected override void DoExecute()
    {
        if (screenManager.CurrentScreen is not BlacksmithScreen forge)
            new OpenScreenAction<BlacksmithScreenProperties>(ScreenType.Blacksmith, new(context, toStage)).Execute();
        else if (forge.TrySetTabAndSection(context)) forge.StageItem(toStage, forge.StagingSlot);
    }

    [Opens(NavigationSection.Blacksmith)]
    static ACommand FromMenu() => new OpenBlacksmithCommand(ItemEvaluationContext.None, toStage: null);
}
