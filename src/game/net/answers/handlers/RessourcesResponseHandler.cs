namespace KestroGames.Varnquist.Network.Responses;

public static class RessourcesResponseHandler
{
    const int ResourceCount = 17;

    public static void Ressources(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        if (v.Count < ResourceCount) return;
        if (v[0] != model.Players.Own.ID)
        {
            Log.Warning("Received ressources for another player which are going to be ignored.");
            return;
        }
        var own = model.Ressources;
        (own.Mushrooms, own.Coins, own.LuckyCoins, own.HourGlassCount) = (v[1], v[2], v[3], v[4]);
        (own.Wood, own.SecretWood, own.Stone, own.SecretStone) = (v[5], v[6], v[7], v[8]);
        (own.Metal, own.Arcane, own.Souls) = (v[9], v[10], v[11]);
        own.Fruits = v.From(12, 5).ToArray();
        response.AddDirtyModel(own);
    }
}
