/*
 * Takes the defence type, the rank and the last hatched pet from an answer; the type and the
 * hatching are ignored while the own pets are not there.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class PetsResponseHandler
{
    public static void PetsDefenseType(GameModel model, Response response, string type)
    {
        if (model.Pets.Own is { } own) own.PetsDefenseType = response.Number(type).ToPetType();
    }

    public static void PetsRank(GameModel model, Response response, string type) => model.Players.Own.PetsRank = response.Number(type);

    /// <summary>A pet has hatched; its stats are asked for at once.</summary>
    public static void PetsHatchIndex(GameModel model, Response response, string type)
    {
        if (model.Pets.Own is not { } own) return;
        own.LastHatchIndex = response.Int(type);
        // The index is stored first, as the request is built from it.
        new PetsGetStatsRequest(own.LastHatchIndex).Execute();
    }
}
