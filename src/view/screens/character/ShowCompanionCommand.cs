/*
 * Chooses whom the own sheet shows, by button, menu section or a step to the neighbour. TryStep
 * takes the neighbour from PlayerHelper.CompanionOrder and runs a command for him. With an own
 * sheet open, DoExecute only raises an event, and the sheet turns itself when it hears it;
 * otherwise it opens one.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Turns the own sheet to a companion, the doll or the hero; opens it if it is not on screen.</summary>
public sealed class ShowCompanionCommand(CompanionType companionType) : AUIAction
{
    public override bool CanExecute => base.CanExecute && CharacterScreenProperties.IsThere(companionType);

    /// <summary>
    /// A stranger's sheet does not count, so with only that open the command still opens the own
    /// one.
    /// </summary>
    public static bool IsSheetOpen => ICharacterSheet.Open.Any(sheet => sheet.Mode == CharacterScreenMode.Own);

    public static bool TryShowNextCompanion() => TryStep(1);

    public static bool TryShowPreviousCompanion() => TryStep(-1);

    /// <summary>Goes round the hero and his companions. The doll counts as the hero.</summary>
    static bool TryStep(int step)
    {
        var order = PlayerHelper.CompanionOrder.ToList();
        // IndexOf gives -1 for somebody outside the order, and Max turns that into the first
        // place.
        int current = Math.Max(0, order.IndexOf(CharacterScreenProperties.LastCompanion));
        // Adding the count keeps the index from going negative: with four entries, a step of -1
        // from 0 gives (0 - 1 + 4) % 4 = 3, and +1 from 3 gives 0.
        var command = new ShowCompanionCommand(order[(current + step + order.Count) % order.Count]);
        // Only the direct neighbour is tried; if he cannot be shown, the sheet stays as it is.
        if (!command.CanExecute) return false;
        command.Execute();
        return true;
    }

    protected override void DoExecute()
    {
        if (!IsSheetOpen)
        {
            new OpenCharacterCommand { CompanionType = companionType }.Execute();
            return;
        }
        screenManager.CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: false);
        PlayerSoundHelper.PlayCompanionSound(companionType);
        EventBus.Instance.OnCompanionChanged(companionType);
    }

    [Opens(NavigationSection.OwnCharacter)]
    static ACommand Hero() => new ShowCompanionCommand(CompanionType.None);

    [Opens(NavigationSection.Companion1)]
    static ACommand Bert() => new ShowCompanionCommand(CompanionType.Bert);

    [Opens(NavigationSection.Companion2)]
    static ACommand Mark() => new ShowCompanionCommand(CompanionType.Mark);

    [Opens(NavigationSection.Companion3)]
    static ACommand Kunigunde() => new ShowCompanionCommand(CompanionType.Kunigunde);
}
