namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Celebrates what a character can do from now on.</summary>
/// <param name="ignoreComplexRule">Also in place of a celebration that leads to a building of the town.</param>
public sealed class OpenFeatureUnlockedCommand(UnlockType unlockType, int index, PopupType popupType, bool ignoreComplexRule = false)
    : OpenDialogAction<SpecialScreenProperties>(ScreenType.FeatureUnlock, new() { UnlockedFeature = unlockType, UnlockIndex = index }, popupType)
{
    /// <summary>For features of which there is only one and which the server does not list.</summary>
    public const int NoIndex = -1;

    readonly Unlock unlock = new(unlockType, index);

    /// <summary>Never twice, and what leads to a building goes before what does not.</summary>
    public override bool CanExecute
    {
        get
        {
            if (!base.CanExecute || screenManager.CurrentScreenType == ScreenType.VQAccountCharacterConnect) return false;
            if (screenManager.CurrentDialog is not { PopupType: PopupType.Automatic } open) return true;
            if (open is not FeatureUnlockScreen { Properties: var shown }) return false;
            if (shown.Unlock == unlock) return false;
            return ignoreComplexRule || LeadsToBuilding(unlock) || !LeadsToBuilding(shown.Unlock);
        }
    }

    static bool LeadsToBuilding(Unlock unlock) => UnlockHelper.GetNavigationSectionForComplexUnlockFlow(unlock, out _);

    protected override void DoExecute()
    {
        if (DebugPanel.HidesPopups(GameModel)) FeatureUnlockScreen.UnlockFeature(GameModel, unlock, null);
        else base.DoExecute();
    }

    /// <summary>For the first unlock that this popup shows.</summary>
    /// <param name="onlyAllow">The types that may be shown; all without it.</param>
    public static bool TryCreate(IReadOnlyList<Unlock>? unlocks, GameModel model, [NotNullWhen(true)] out OpenFeatureUnlockedCommand? command,
        IReadOnlyCollection<UnlockType>? onlyAllow = null)
    {
        _ = model;
        var first = unlocks?.FirstOrDefault(unlock => onlyAllow?.Contains(unlock.Type) != false && CanUnlock(unlock));
        command = first == null ? null : new(first.Type, first.ID, PopupType.Automatic);
        return command != null;
    }

    /// <summary>Eggs and keys are celebrated where they belong.</summary>
    public static bool CanUnlock(Unlock unlock) =>
        unlock.Type is not (UnlockType.Pet or UnlockType.Dungeon or UnlockType.ShadowDungeon or UnlockType.SinglePortal or UnlockType.SandstormDungeon);

    [TownDialog(TownDialogType.FeatureUnlock)]
    static ACommand? OfferInTown(GameModel model) => TryCreate(model.Players.Own.FeatureUnlocks, model, out var command) ? command : null;
}
