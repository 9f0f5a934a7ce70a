/*
 * Asks for confirmation and, on OK, sends the fight command for the element. Without a free try,
 * the dialog also gets the time of the next one.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks whether the pets of an element are to attack the day's opponent, and lets them.</summary>
public sealed class OpenPetAttackDialog(PetType petType) : AUIAction
{
    /// <summary>
    /// Passed as the end time while a free try is there.
    /// </summary>
    const long NoWait = -1;

    protected override void DoExecute()
    {
        var pets = GameModelManager.CurrentGameModel.Pets.Own!;
        // Set before the player answers, so a cancelled dialog changes it too.
        PetsScreen.HotkeyMode = PetFightHotkeyMode.PvP;
        new OpenDialogAction(new()
        {
            TitelTextID = "pets_petfight_confirmation_title",
            ContentTextID = "pets_petfight_confirmation_text",
            ContentTextValues = [PetsLocaHelper.GetPetTabName(petType)],
            ForceShowCancelButton = true,
            EndTime = pets.HasFreePvPTry ? NoWait : pets.NextFreePvPFight,
            OKAction = Attack,
        }).Execute();
    }

    void Attack() => new FightPetsPvPCommand(petType, PetViewExtensions.Replay(FightType.PetsAttack)).Execute();
}
