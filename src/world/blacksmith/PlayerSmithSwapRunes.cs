/*
 * Checks both items, takes the mushrooms and then swaps the runes. A rune is a type and a value at
 * the same place of two arrays, so both arrays must be exchanged.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Two items exchange their runes. A weapon's fits only a weapon.</summary>
sealed class PlayerSmithSwapRunes : Command
{
    public override void Run(Call call)
    {
        var first = Smith.Accept(call, Slot.Own(call, 0));
        var second = Smith.Accept(call, Slot.Own(call, 2));
        call.Refuse(call.Me.Character.Level < Restrictions.IdleGameUnlockLevel);
        // Equal runes are refused, as the exchange would cost mushrooms and change nothing.
        call.Refuse(!first.HasRune || !second.HasRune || ItemHelper.GetRuneAndValue(first) == ItemHelper.GetRuneAndValue(second));
        // True when just one of the two is a weapon.
        call.Refuse((first.Type == ItemType.Weapon) != (second.Type == ItemType.Weapon));
        call.Pay(mushrooms: Blacksmith.SwitchRunesMushroomPrice);
        Exchange(first.AttributeTypes, second.AttributeTypes);
        Exchange(first.AttributeValues, second.AttributeValues);
    }

    static void Exchange(int[] first, int[] second) => (first[Rune.Place], second[Rune.Place]) = (second[Rune.Place], first[Rune.Place]);
}
