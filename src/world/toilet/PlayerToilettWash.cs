/*
 * Swaps an equippable item for a newly forged one of its type, made for the hero's class and level
 * from the old one's blacksmith quality.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerToilettWash : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var place = Slot.Own(call, 0);
        var old = place.Item!;
        call.Refuse(me.Toilet.Aura == 0 || !old.Type.IsEquippable());
        call.Refuse(old.Tags.HasFlag(ItemTags.Washed), "items cannot be flushed twice");
        // What comes out is as good, but something else.
        var clean = Forge.Make(call.Random, old.Type, me.Character.Class, me.Character.Level, PriceCalculations.GetBlacksmithQuality(old));
        // This mark makes the check above refuse a second wash. The price is carried over from the
        // old item.
        clean.Tags = ItemTags.Washed;
        clean.Coins = old.Coins;
        place.Item = clean;
    }
}
