namespace KestroGames.PracticeWorld;

/// <summary>Begins the next round, the easy or the hard way.</summary>
sealed class CircusSetMonsterMultiplierMode : Command
{
    public override void Run(Call call)
    {
        int way = call.Int(0, -1, 1);
        bool isDirector = call.Flag(1);
        var tent = call.Me.Tent;
        var track = isDirector ? tent.Director : tent.Artists;
        call.Refuse(way == 0 || !tent.IsOpen || track.Rank != Track.Undecided);

        track.Choose(isHard: way > 0);
        if (!isDirector) tent.Shuffle();
    }
}
