namespace KestroGames.Varnquist.Network.Responses;

public static class EventResponseHandler
{
    /// <summary>The times of the event that is on: its kind and theme, start, end, and the end of claiming.</summary>
    public static void EventInfos(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        if (v.Count < 4) return;
        IModel? part = null;
        switch ((CurrentEventType)v[0])
        {
            case CurrentEventType.LegendaryDungeon:
                var dungeons = model.Dungeons;
                (dungeons.DungeonType, dungeons.OpenTime, dungeons.CloseTime, dungeons.CloseTimeWithGracePeriod) = ((IADungeonType)v[1], v[2], v[3], v[4]);
                part = dungeons;
                break;
            case CurrentEventType.Hellevator:
                var tournament = model.GuildTournament;
                (tournament.Type, tournament.StartTime, tournament.EndTime, tournament.ClaimTime) = ((GuildTournamentType)v[1], v[2], v[3], v[4]);
                part = tournament;
                break;
            case CurrentEventType.TravelingDungeon:
                (model.TravelingDungeon.StartTime, model.TravelingDungeon.EndTime) = (v[2], v[3]);
                part = model.TravelingDungeon;
                break;
            case CurrentEventType.Circus:
                var circus = model.Circus;
                (circus.Type, circus.StartTime, circus.EndTime, circus.ClaimTime) = ((CircusType)v[1], v[2], v[3], v[4]);
                part = circus;
                break;
            case CurrentEventType.WorldBoss:
                (model.WorldBoss.StartTime, model.WorldBoss.EndTime, model.WorldBoss.ClaimTime) = (v[2], v[3], v[4]);
                part = model.WorldBoss;
                break;
        }
        if (part is not null) response.AddDirtyModel(part);
    }
}
