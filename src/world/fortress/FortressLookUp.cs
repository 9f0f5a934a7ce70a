namespace KestroGames.PracticeWorld;

/// <summary>What the spyglass shows of a fortress.</summary>
sealed class FortressLookUp : LookUpShare
{
    public override void Write(LookUp look, Hero hero)
    {
        look.Set("otherplayerunitlevel", Wire.Numbers(hero.Fortress.Army.Levels));
        if (hero.Fortress.Level > 0) look.Set("otherplayerfortressrank", Wire.Number(FortressRanks.Of(hero.Realm, hero.World, hero.Fortress.Honor)));
    }

    public override void Write(LookUp look, Stranger stranger)
    {
        var (fortress, army, record) = (stranger.Fortress, stranger.Fortress.Army, look.Record);
        record.fortressbuildinglevel = [.. fortress.Levels.Select(level => (long?)level)];
        (record.fortresslevel, record.fortresshonor, record.fortressgroupbonus) = (fortress.Level, fortress.Honor, fortress.Knights);
        (record.fortressunits1, record.fortressunits2, record.fortressunits3) =
            ((short)army.Soldiers.Count, (short)army.Mages.Count, (short)army.Archers.Count);
        look.Set("otherplayerunitlevel", Wire.Numbers(army.Levels));
        if (look.Viewer is not { } me || fortress.Keep == 0) return;
        (record.fortresswood, record.fortressstone) = (fortress.Wood(me.Realm.Now), fortress.Stone(me.Realm.Now));
        look.Set("otherplayerfortressrank", Wire.Number(FortressRanks.Of(me.Realm, me.World, fortress.Honor)));
        if (me.Fortress.Opponent is { } opponent && opponent.ID == stranger.ID) look.Set("soldieradvice", Wire.Number(opponent.Advice));
    }
}
