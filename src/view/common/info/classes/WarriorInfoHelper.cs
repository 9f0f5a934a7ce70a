/*
 * Fills ability slot 2 with the maximum block chance and, for the companion Bert alone, writes
 * info slot 0 with a hint ahead of its usual text.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Bert has this page too, with a word about himself.</summary>
public sealed class WarriorInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Warrior;

    /// <summary>
    /// The pattern is tested first, so nothing is localized for anyone else and the answer is
    /// false.
    /// </summary>
    protected override bool SetInfoText(InfoTextSlot slot) =>
        slot is { Element: 0, Properties.CompanionType: CompanionType.Bert }
        && Write(slot,
            LocaProvider.Localize("warrior_info_companion_1_hint", Number(BertHelper.ClassValues.LifeMultiplier))
            + $"<br><br>{LocaProvider.Localize(slot.Content.TextID)}");

    protected override bool SetAbilityText(InfoTextSlot slot) => slot.Element == 2 && Fill(slot, Number(WarriorHelper.MaxBlockChance));
}
