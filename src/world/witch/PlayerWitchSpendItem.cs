namespace KestroGames.PracticeWorld;

/// <summary>Throws an item into the kettle, for twice what a shop pays.</summary>
sealed class PlayerWitchSpendItem : Command
{
    public override void Run(Call call)
    {
        var slot = Slot.Own(call, 0);
        var witch = call.Me.Witch;
        call.Refuse(!witch.IsOpen);
        call.Refuse(!witch.Wants(slot.Item!), "the witch does not want this item today");
        call.Me.Shops.BuyFromHero(call, slot, factor: 2);
        witch.Fill(1, call.Now);
        call.Me.Report(TaskType.WitchSellNormal);
    }
}
