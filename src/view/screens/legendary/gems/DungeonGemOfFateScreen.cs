namespace KestroGames.Varnquist.View.Screens;

/// <summary>The choice of a gem of fate after a boss, and the list of those that were kept. The list may lie over the choice.</summary>
public sealed class DungeonGemOfFateScreen : AVQScreen<DungeonGemOfFateScreenProperties>
{
    [Bound] DungeonGemOfFateOverview overviewDialog = null!;
    [Bound] DungeonGemOfFateSelection selectionDialog = null!;
    [Bound] KestroButton confirmButton = null!;

    bool isGemOfFateSelected;

    public override ScreenType Type => ScreenType.DungeonGemOfFateScreen;
    public override NavigationSection NavigationSection => NavigationSection.LegendaryDungeonMain;

    public override ContentIdentifier[] PreloadList =>
        [.. new[] { typeof(DotGemOfFateSprites), typeof(DotUISprites), typeof(SocketSprites) }.Select(ContentIdentifierHelper.GetIdentifier)];

    /// <summary>Escape leads from the list back to the choice, and from the choice out of the room, which has no way on without a gem.</summary>
    public override ACommand? AfterCloseClickedAction => !IsChoosing ? null
        : overviewDialog.IsShown ? new ExecuteActionAction(() => DotTools.OpenGemOfFateSelectionDialog(Properties.OnGemOfFateSelected))
        : new CloseCurrentScreenAction();

    bool IsChoosing => Properties.State == GemOfFateScreenState.Selection && !isGemOfFateSelected;

    public override void RegisterEvents() => Follow(GameModel.Dungeons, CatchUp);

    public override void OnOpenScreen()
    {
        isGemOfFateSelected = false;
        overviewDialog.Close();
        selectionDialog.Close();
        FloatingTextManager.HideAll();
        DungeonUIPanel.Instance.Cursor.SetIcon(DotIconType.None);
        if (Properties.State == GemOfFateScreenState.Selection) selectionDialog.Open(GameModel.Dungeons);
        else if (Properties.State == GemOfFateScreenState.Overview)
        {
            overviewDialog.Open(GameModel.Dungeons.GemsOfFate, darkBackground: false);
            StopVoiceOnClose = false;
        }
    }

    public override void OnAfterOpenedScreen()
    {
        if (Properties.State == GemOfFateScreenState.None) CloseDialog();
        else CatchUp();
    }

    public override void OnCloseClicked()
    {
        if (IsChoosing && overviewDialog.IsShown) overviewDialog.Close();
        else base.OnCloseClicked();
    }

    public void OnShowOverview() => overviewDialog.Open(GameModel.Dungeons.GemsOfFate, darkBackground: true);

    public void OnConfirmSelection()
    {
        if (selectionDialog.Selected == DungeonGemOfFate.None) return;
        Send(confirmButton, new SelectGemOfFateCommand(selectionDialog.Selected, responseAction: null), response =>
        {
            selectionDialog.Locked = false;
            if (response is { Success: true }) OnGemOfFateSelected();
        });
        selectionDialog.Locked = confirmButton.Locked;
    }

    /// <summary>If the answer to the choice was lost, a later one tells that it has been made.</summary>
    void CatchUp()
    {
        if (GameModel.Dungeons.CurrentStepType() != DungeonStep.LootGemOfFate) OnGemOfFateSelected();
    }

    void OnGemOfFateSelected()
    {
        if (!IsChoosing) return;
        isGemOfFateSelected = true;
        Properties.OnGemOfFateSelected?.Invoke();
        CloseDialog();
    }
}
