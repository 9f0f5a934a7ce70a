/*
 * Fills in the fortress part of a look-up, from a hero or from a stranger. A hero adds only unit
 * levels and, once he has a fortress, his rank. A stranger fills the record, and wood, stone and
 * rank follow only for a viewer and a standing keep.
 */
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
        var fortress = stranger.Fortress;
        var army = stranger.Fortress.Army;
        var record = look.Record;
        record.fortressbuildinglevel = [.. fortress.Levels.Select(level => (long?)level)];
        record.fortresslevel = fortress.Level;
        record.fortresshonor = fortress.Honor;
        record.fortressgroupbonus = fortress.Knights;
        record.fortressunits1 = (short)army.Soldiers.Count;
        record.fortressunits2 = (short)army.Mages.Count;
        record.fortressunits3 = (short)army.Archers.Count;
        look.Set("otherplayerunitlevel", Wire.Numbers(army.Levels));
        // Time, realm and world come from the viewer, so without one the rest can't be worked out.
        if (look.Viewer is not { } me || fortress.Keep == 0) return;
        record.fortresswood = fortress.Wood(me.Realm.Now);
        record.fortressstone = fortress.Stone(me.Realm.Now);
        look.Set("otherplayerfortressrank", Wire.Number(FortressRanks.Of(me.Realm, me.World, fortress.Honor)));
        // The advice was reckoned for the chosen opponent and fits nobody else.
        if (me.Fortress.Opponent is { } opponent && opponent.ID == stranger.ID) look.Set("soldieradvice", Wire.Number(opponent.Advice));
    }
}
