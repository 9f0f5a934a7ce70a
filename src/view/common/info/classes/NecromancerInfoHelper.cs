/*
 * Supplies the numbers in the necromancer's info and ability texts, chosen by the slot's Element;
 * an element without a case answers false. The case numbers are thus tied to the places of the
 * texts they fill. Rows about a minion's rounds and damage go through FillRounds and FillDamage,
 * which index tables from zero: minion 0 stands beside the constants named Minion1, minion 2
 * beside those named Minion3.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells of the skeleton, the hound and the golem.</summary>
public sealed class NecromancerInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Necromancer;

    protected override bool SetInfoText(InfoTextSlot slot) => slot.Element switch
    {
        3 => Fill(slot, Number(NecromancerHelper.IncantantionChance)),
        4 => Fill(slot, Number(NecromancerHelper.DemonHunterDamageBonus)),
        _ => false,
    };

    protected override bool SetAbilityText(InfoTextSlot slot) => slot.Element switch
    {
        2 => Fill(slot, Number(NecromancerHelper.Minion1ResurrectionChance), Number(NecromancerHelper.Minion1ResurrectionLimit)),
        3 => FillRounds(slot, minion: 0),
        4 => FillDamage(slot, minion: 0),
        8 => FillRounds(slot, minion: 1),
        9 => FillDamage(slot, minion: 1),
        10 => FillValue(slot, MorePercent(NecromancerHelper.Minion2CritChanceBonus)),
        11 => FillValue(slot, Percent(NecromancerHelper.Minion2MaxCritChance)),
        12 => FillValue(slot, MorePercent(NecromancerHelper.Minion2CritDamageBonus)),
        15 => Fill(slot, Number(NecromancerHelper.Minion3BlockChance)),
        16 => FillRounds(slot, minion: 2),
        17 => FillDamage(slot, minion: 2),
        _ => false,
    };

    static bool FillRounds(InfoTextSlot slot, int minion)
    {
        // The index must exist in MinionRounds, as nothing checks it here.
        int rounds = NecromancerHelper.MinionRounds[minion];
        // Picks singular or plural by key: 1, and also 0, takes "round", while 3 takes "rounds"
        // with 3 as its value.
        return FillValue(slot, LocaProvider.Localize(rounds <= 1 ? "round" : "rounds", Number(rounds)));
    }

    static bool FillDamage(InfoTextSlot slot, int minion) => FillValue(slot, MorePercent(NecromancerHelper.DamageMultiplier[minion]));
}
