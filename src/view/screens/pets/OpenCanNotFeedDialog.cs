namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells that a pet cannot grow any more.</summary>
public sealed class OpenCanNotFeedDialog : AUIAction
{
    protected override void DoExecute() =>
        new OpenDialogAction(new() { TitelTextID = "error_pet_is_maxed_out_title", ContentTextID = "error_pet_is_maxed_out_text" }).Execute();
}
