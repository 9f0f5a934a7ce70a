/*
 * Builds a copy of the item with the requested picture, checks that copy, and only then charges
 * and puts it into the slot.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Gives an epic or legendary item the look of another one.</summary>
sealed class ItemChancePicture : Command
{
    public override void Run(Call call)
    {
        var slot = Slot.Own(call, 0);
        var picture = call.Int(2, 1, short.MaxValue);
        var item = Smith.Accept(call, slot);
        var changed = new Item(item.Type, picture, item.MinDamage, item.MaxDamage, item.Coins, item.Mushrooms, item.AttributeTypes, item.AttributeValues,
            item.Socket, item.SocketPower, (byte)item.EnchantmentType, item.EnchantmentPower, item.UpgradeLevel, item.ItemQualityLevel)
        { Tags = item.Tags };
        // Old and new look must both be epic or legendary, of one class but of different index, so
        // nobody pays for the look he has.
        call.Refuse(!IsSpecial(item) || !IsSpecial(changed) || changed.Class != item.Class || changed.Index == item.Index);
        call.Pay(mushrooms: Blacksmith.ChangeLookMushroomPrice);
        slot.Item = changed;
    }

    static bool IsSpecial(Item item) => item.IsEpic || item.IsLegendary;
}
