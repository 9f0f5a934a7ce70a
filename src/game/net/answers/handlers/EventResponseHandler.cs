/*
 * Hands the times of the current event to the model of that event. The first value chooses the
 * model, and the rest are stored there by position.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class EventResponseHandler
{
    /// <summary>The times of the event that is on: its kind and theme, start, end, and the end of claiming.</summary>
    public static void EventInfos(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        if (v.Count < 4) return;
        // Remembers which model was changed. It stays null for an event kind without a case below,
        // and then nothing is marked as dirty.
        IModel? part = null;
        switch ((CurrentEventType)v[0])
        {
            // Writes the same four fields as DungeonResponseHandler.DungeonTimes, so whichever
            // message is handled last decides them.
            case CurrentEventType.LegendaryDungeon:
                var dungeons = model.Dungeons;
                dungeons.DungeonType = (IADungeonType)v[1];
                dungeons.OpenTime = v[2];
                dungeons.CloseTime = v[3];
                dungeons.CloseTimeWithGracePeriod = v[4];
                part = dungeons;
                break;
            case CurrentEventType.Hellevator:
                var tournament = model.GuildTournament;
                tournament.Type = (GuildTournamentType)v[1];
                tournament.StartTime = v[2];
                tournament.EndTime = v[3];
                tournament.ClaimTime = v[4];
                part = tournament;
                break;
            // Only start and end are taken here; the theme at 1 is not used.
            case CurrentEventType.TravelingDungeon:
                model.TravelingDungeon.StartTime = v[2];
                model.TravelingDungeon.EndTime = v[3];
                part = model.TravelingDungeon;
                break;
            case CurrentEventType.Circus:
                var circus = model.Circus;
                circus.Type = (CircusType)v[1];
                circus.StartTime = v[2];
                circus.EndTime = v[3];
                circus.ClaimTime = v[4];
                part = circus;
                break;
            // Has a time for claiming but, unlike the circus, takes no type.
            case CurrentEventType.WorldBoss:
                model.WorldBoss.StartTime = v[2];
                model.WorldBoss.EndTime = v[3];
                model.WorldBoss.ClaimTime = v[4];
                part = model.WorldBoss;
                break;
        }
        if (part is not null) response.AddDirtyModel(part);
    }
}
