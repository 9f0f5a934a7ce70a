/*
 * Sacrifices one of the hero's items for mana, as long as the tank has room and a sacrifice is
 * left today.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerToilettLoad : Command
{
    public override void Run(Call call)
    {
        var place = Slot.Own(call, 0);
        var toilet = call.Me.Toilet;
        call.Refuse(toilet.Aura == 0);
        call.Refuse(toilet.Mana >= toilet.Tank, "toilett is full");
        call.Refuse(toilet.SacrificesLeft < 1, "toilett has been used today");
        call.Refuse(!Varnquist.Models.Tavern.TryGetItemManaValue(place.Item!, call.Me.Times(SpecialSubEvent.CleaningDay), out int mana));
        // What the tank cannot hold is lost: with 110 in a tank of 120, an item worth 30 adds 10.
        toilet.Mana = Math.Min(toilet.Tank, toilet.Mana + mana);
        toilet.SacrificesLeft--;
        toilet.LastUse = call.Now;
        call.Me.Report(TaskType.UseToiletNormal);
        if (place.Item!.IsEpic) call.Me.Report(TaskType.UseToiletEpic);
        // Comes last, because the epic check above still reads the item.
        place.Item = null;
    }
}
