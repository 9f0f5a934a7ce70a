namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the next unlocked entry of a category of the menu.</summary>
public sealed class OpenMenuShortcutCategoriesCommand(int category) : AUIAction
{
    public int Category => category;

    protected override void DoExecute() { }
}
