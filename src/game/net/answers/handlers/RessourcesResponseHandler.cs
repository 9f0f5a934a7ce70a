/*
 * Copies the own player's currencies and materials from one row of numbers, and ignores a row that
 * is too short or bears another player's ID.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class RessourcesResponseHandler
{
    /// <summary>
    /// One player ID, eleven amounts at 1 to 11 and five fruits from 12 on make 17.
    /// </summary>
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
        own.Mushrooms = v[1];
        own.Coins = v[2];
        own.LuckyCoins = v[3];
        own.HourGlassCount = v[4];
        own.Wood = v[5];
        own.SecretWood = v[6];
        own.Stone = v[7];
        own.SecretStone = v[8];
        own.Metal = v[9];
        own.Arcane = v[10];
        own.Souls = v[11];
        own.Fruits = v.From(12, 5).ToArray();
        response.AddDirtyModel(own);
    }
}
