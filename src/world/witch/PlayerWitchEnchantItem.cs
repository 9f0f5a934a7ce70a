namespace KestroGames.PracticeWorld;

/// <summary>Enchants the worn item that a scroll is for: on the hero, the doll or a companion, and never in the second hand.</summary>
sealed class PlayerWitchEnchantItem : Command
{
    public override void Run(Call call)
    {
        var witch = call.Me.Witch;
        var type = Witch.Scrolls[call.Index(0, witch.Learnt.Count)];
        var area = call.Enum<DragDropArea>(1);
        call.Refuse(!witch.IsOpen || !area.TryGetCompanionType(out var wearer) || (wearer.IsTowerCompanion() && !type.CanBeEnchantedForCompanions()));

        var item = Slot.Find(call.Me, area, 1)?.Items.Take(Inventory.SecondWeaponIndex).FirstOrDefault(worn => worn?.Type == type);
        call.Refuse(item == null, "cannot enchant empty item slot");
        call.Refuse(item.IsEnchanted);
        call.Pay(witch.Price);
        Witch.Enchant(item);
    }
}
