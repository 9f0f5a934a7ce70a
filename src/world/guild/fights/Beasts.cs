namespace KestroGames.PracticeWorld;

/// <summary>A member's two fights of the day: with the portal's demon, and by the guild's pet with the hydra.</summary>
sealed class Beasts(Club club, Mate mate)
{
    public const int FirstDemon = 500;

    const int PortalLevel = 99, DemonsOfAnAct = 10, FirstHydra = 1300;
    /// <summary>How many heroes' life each has.</summary>
    const int DemonLives = 30, HydraLives = 4;

    Realm Realm => club.Realm;

    public bool CanFightDemon => mate.Level >= PortalLevel && club.Portal.Beaten < Lair.Demons && mate.Seat.LastPortalFight / Balance.Day < Realm.Today;
    public bool CanFightHydra => club.HasPet && club.Hydras.Beaten < Lair.Hydras && mate.Seat.LastHydraFight / Balance.Day < Realm.Today;

    /// <summary>At the level that the member has bought, as far as the guild's pet can follow.</summary>
    public Fighter Pet => Foes.Monster(new Breed(club.Pet).Monster, Math.Min(mate.Skills[(int)GroupSkill.Pet], club.HighestPetLevel), 1);

    /// <summary>The next one, or the last when all are beaten.</summary>
    public static int HydraOf(Club club) => Math.Min(club.Hydras.Beaten, Lair.Hydras - 1);

    public static Class HydraClassOf(Club club) => Bestiary.ClassOf(FirstHydra + HydraOf(club));

    public Battle FightDemon()
    {
        int floor = club.Portal.Beaten;
        var duel = club.Portal.Fight(mate.Fighter, Monster(FirstDemon + floor, level: 100 + 8 * floor, DemonLives), Realm.Random);
        mate.Seat.LastPortalFight = Realm.Now;
        // He counts for all who have fought at the portal: few get to strike the last blow.
        foreach (var helper in club.Members.Where(member => duel.LeftWon && member.Seat.LastPortalFight != 0))
            helper.Hero?.Report(new MonsterBeaten(FirstDemon + floor));
        if (duel.LeftWon || mate.Hero != null) club.Tell("po", mate.Name, floor, floor / DemonsOfAnAct + 1, duel.LeftWon ? 0 : club.Portal.LifePercent);
        return new(FightType.GuildPortal, duel, new Spoils(duel.LeftWon)) { Level = floor + 1 };
    }

    public Battle FightHydra()
    {
        int hydra = club.Hydras.Beaten;
        var duel = club.Hydras.Fight(Pet.OnHeroSide(), Monster(FirstHydra + hydra, level: 1 + hydra * hydra * 3 / 2, HydraLives), Realm.Random);
        mate.Seat.LastHydraFight = Realm.Now;
        if (duel.LeftWon) club.Tell("pplus", mate.Name, hydra + 1);
        return new(FightType.GuildPet, duel, new Spoils(duel.LeftWon)) { Level = hydra + 1 };
    }

    static Fighter Monster(int number, int level, int lives)
    {
        var monster = Foes.Monster(number, level, 1);
        return monster with { Life = monster.Life * lives };
    }
}
