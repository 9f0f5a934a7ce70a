/*
 * Puts the class bonus into one info text and MaxEnemyDamagePercentage into one ability text, both
 * as plain numbers and not through Percent.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class BattlemageInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Battlemage;

    protected override bool SetInfoText(InfoTextSlot slot) => slot.Element == 3 && Fill(slot, BattlemageHelper.ClassBonusPercentage.ToNumberString());

    protected override bool SetAbilityText(InfoTextSlot slot) => slot.Element == 2 && Fill(slot, BattlemageHelper.MaxEnemyDamagePercentage.ToNumberString());
}
