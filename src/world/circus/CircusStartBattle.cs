namespace KestroGames.PracticeWorld;

/// <summary>Fights the artist who is on, or the director.</summary>
sealed class CircusStartBattle : Command
{
    public override void Run(Call call)
    {
        bool offersMushroom = call.Flag(0);
        int monster = call.Int(1);
        bool isDirector = call.Flag(2);
        var tent = call.Me.Tent;
        var (track, enemy) = isDirector ? (tent.Director, call.Me.Troupe.Director) : (tent.Artists, call.Me.Troupe.Artist);
        call.Refuse(!tent.IsOpen || !tent.HasJoined || track.Rank == Track.Undecided || monster != enemy.Monster);
        if (isDirector) FightDirector(call, enemy);
        else FightArtist(call, enemy, offersMushroom);
    }

    /// <summary>A ticket is taken even where a mushroom is offered: it may have come since the client last asked.</summary>
    static void FightArtist(Call call, Fighter artist, bool offersMushroom)
    {
        var me = call.Me;
        var tent = call.Me.Tent;
        var track = call.Me.Tent.Artists;
        call.Refuse(tent.Tickets == 0 && !offersMushroom);
        if (tent.Tickets > 0) tent.Tickets--;
        else call.Pay(mushrooms: 1);

        var duel = new Duel(me.Fighter, artist, call.Random);
        if (duel.LeftWon)
        {
            me.Give(me.Troupe.ArtistPrizes);
            if (Troupe.HasGoldenTicket(track.Rank)) me.Give(new Reward(RewardType.CircusGoldenTickets, 1));
            track.Rank = track.Rank == Troupe.Artists ? Track.Undecided : track.Rank + 1;
        }
        // The result of the fight writes the golden ticket into the client's list.
        call.Send(CircusSheets.ArtistPrizes);
        call.ReplyBattle(new Battle(FightType.CircusTrash, duel, new Spoils(duel.LeftWon)));
    }

    static void FightDirector(Call call, Fighter director)
    {
        var me = call.Me;
        var tent = call.Me.Tent;
        call.Refuse(tent.GoldenTickets == 0);
        tent.GoldenTickets--;

        var duel = new Duel(me.Fighter, director, call.Random);
        // Rounded down, because 100 means a victory.
        int damage = (int)(100 * (director.Life - duel.RightLife) / director.Life);
        var prizes = me.Troupe.DirectorPrizesFor(damage);
        var epic = duel.LeftWon ? me.Loot.Epic() : null;
        var spoils = new Spoils(duel.LeftWon) { Item = me.Bags.IsFull ? null : epic };
        if (epic != null && me.Bags.IsFull) me.Mail.Reward(RewardMessageType.GenericReward, [], [epic]);
        call.Give(spoils);
        me.Give(prizes.Where(prize => prize.Type != RewardType.ItemEpic));
        if (duel.LeftWon) tent.Director.Rank = Track.Undecided;
        call.Reply("circusbosslastenemydamage", Wire.Number(damage));
        // Without any pair the client would keep the prizes of the fight before.
        call.Reply("reward", Wire.Numbers([(long)RewardSource.Circus, .. Wire.Pairs([.. prizes.DefaultIfEmpty()])]));
        call.ReplyBattle(new Battle(FightType.CircusBoss, duel, spoils));
    }
}
