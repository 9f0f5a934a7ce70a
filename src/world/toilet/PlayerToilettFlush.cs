/*
 * Trades a full tank for an item, an epic one whenever the aura is a multiple of the flush
 * interval. Item and drain both go by the aura as it was before the flush raises it.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerToilettFlush : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var toilet = call.Me.Toilet;
        call.Refuse(toilet.Aura == 0 || toilet.Mana < toilet.Tank, "toilett is not full");
        var item = toilet.Aura % Varnquist.Models.Tavern.GuaranteedEpicFlushInterval == 0 ? me.Loot.Epic() : me.Loot.Equipment();
        me.Pets.SearchDrain(toilet.Aura);
        // Until AuraMaxLevel this also enlarges the tank by 20, so the next flush needs more mana.
        toilet.Aura++;
        toilet.Mana = 0;
        me.Bags.Store(item);
        me.Report(new ItemGained(item));
        call.Reply("toilettspawnslot", Wire.Number(1 + Array.IndexOf(me.Bags.Backpack, item)));
    }
}
