/*
 * Takes the player through two steps, permission first and then consent. Without permission a
 * dialog leads to Grant or Refuse; with permission alone the consent notice opens at once. With
 * both already given nothing happens, and grantedAction is not called.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks whether videos may be shown. Who refuses is not asked again: videos are switched off.</summary>
public sealed class AskForVideoPermissionCommand(Action? grantedAction = null, Action? deniedAction = null) : AUIAction
{
    protected override void DoExecute()
    {
        if (!GameModel.TV.HasUserPermission) Ask();
        else if (!GameModel.TV.HasUserConsent) ConsentManager.ShowNotice(grantedAction);
    }

    void Ask() => new OpenDialogAction(new()
    {
        TitelTextID = "tv_permission_title",
        ContentTextID = GameModel.Server.SkipAllowVideo ? "tv_permission_text_skip" : "tv_permission_text",
        ForceShowCancelButton = true,
        OKAction = Grant,
        CancelAction = Refuse,
    }, PopupType.Automatic).Execute();

    void Grant()
    {
        GameModel.TV.HasUserPermission = true;
        if (!GameModel.TV.HasUserConsent)
        {
            // The notice receives grantedAction, so it must not be invoked here as well.
            ConsentManager.ShowNotice(grantedAction);
            return;
        }
        RewardedVideoManager.TrySetUserID(GameModel, assumeLoggedIn: false);
        grantedAction?.Invoke();
    }

    void Refuse()
    {
        GameModel.TV.HasUserPermission = false;
        // Both switches are off and saved before deniedAction runs, so it already finds the new
        // settings.
        GameModel.Settings.TVOn = GameModel.Settings.TVInShopOn = false;
        GameModel.Settings.SaveGameplaySettings();
        deniedAction?.Invoke();
    }
}
