namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows what a character can do from now on.</summary>
public sealed class OpenFeatureUnlockedCommand(UnlockType feature, int index = -1) : AUIAction
{
    public UnlockType Feature { get; } = feature;
    public int Index { get; } = index;

    /// <summary>No such popup is drawn yet: whoever asks goes on without it.</summary>
    public override bool CanExecute => false;

    /// <summary>For the first unlock that has a popup of its own.</summary>
    /// <param name="onlyAllow">The types that may be shown; all without it.</param>
    public static bool TryCreate(Unlock[] unlocks, GameModel model, [NotNullWhen(true)] out OpenFeatureUnlockedCommand? command, IReadOnlyCollection<UnlockType>? onlyAllow = null)
    {
        command = null; // shell
        return false;
    }

    [TownDialog(TownDialogType.FeatureUnlock)]
    static ACommand? OfferInTown(GameModel model) => TryCreate(model.Players.Own.FeatureUnlocks, model, out var command) ? command : null;

    protected override void DoExecute() { }
}
