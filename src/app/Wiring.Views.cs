namespace KestroGames.Varnquist.App;

partial class Wiring
{
    /// <summary>What the views give to the layers below: names of content, errors, links.</summary>
    static void FillViews()
    {
        ContentManager.IdentifierHelper = ContentIdentifierHelper.GetIdentifier;
        ErrorHandling.ShowFloatingError = FloatingError.TryShowFloatingError;
        ErrorHandling.ShowErrorDialog = response => ErrorDialog.ShowErrorDialog(response, GameModelManager.CurrentGameModel);
        CloseCurrentScreenAction.Overlays.Add(KestroContextMenu.TryClose);
        CloseCurrentScreenAction.Overlays.Add(ItemCompareMenu.TryClose);
        ANavigationPanel.AskBeforeLeaving = SurveyScreen.TryOpenSurveyWarning;
        ARequest.OnNetworkError = failure =>
        {
            PanelManager.Instance?.FramePanel?.ShowConnectionError(failure != null);
            if (failure != null) EventBus.Instance.OnRequestError(failure);
        };
        ConditionView.FulfilledColor = ink;
        ConditionView.UnfulfilledColor = Color.Parse("#701E14");
        ConditionView.BlockedByPrerequisiteColor = paleInk;
        Device.OnNotOpened = address =>
        {
            // A dialog would take the place of the one that signs in, and call that off.
            if (!SsoManager.Methods.Exists(method => method.AwaitsRefocus)) LinkHandler.ShowAddress(address);
        };
        LinkText.HandleLinkClick = LinkHandler.HandleLinkClick;
        KestroInputField.HandleLinkClick = LinkHandler.HandleLinkClick;
    }
}
