namespace KestroGames.Varnquist.Network.Responses;

public static class DollResponseHandler
{
    public static void DummieEquipment(GameModel model, Response response, string type)
    {
        var doll = model.Players.Own.Doll ??= new Doll(model);
        doll.Inventory.ItemsEquipped = response.Items(type);
        response.AddDirtyModel(doll);
        response.AddDirtyModel(doll.Inventory);
        // Sheets follow the player, since there may have been no doll yet when they opened.
        response.AddDirtyModel(model.Players.Own);
    }
}
