/*
 * Turns a guild into the texts and the numbered fields that the client reads, as seen by one
 * viewer. Write fills a single array of fields through the Set helpers, while the lists of names,
 * knights and potions are separate texts. Both follow the order of club.Listed, so that a seat has
 * the same position everywhere. The array is kept and not cleared between writes, and the time is
 * read once, so an instance describes one moment and a later save needs a new one.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Writes what the client is told of a guild.</summary>
/// <param name="viewer">Null from another world.</param>
sealed class ClubSave(Club club, Hero? viewer)
{
    /// <summary>
    /// The last field written is 500, the third of the leader's looks, which begin at 498.
    /// </summary>
    const int Length = 501, PotionsEach = 3;
    const long CoolingDown = -1;
    /// <summary>What follows it in a description is for everybody.</summary>
    const string PublicMark = "///";

    readonly long now = club.Realm.Now;

    string Language => viewer?.Settings.Language ?? "en";
    /// <summary>
    /// False without a viewer, so whatever it guards may rely on having one.
    /// </summary>
    bool IsOwn => viewer?.Membership.GuildID == club.ID;

    /// <summary>Null for an open place.</summary>
    IEnumerable<Mate?> Sitters => club.Listed.Select(seat => seat.ID == Seat.Open ? null : club.MateOn(seat));

    /// <summary>
    /// Fields that nothing sets stay "0", which is also how open places and missing battles are
    /// told.
    /// </summary>
    string[] Fields => field ??= [.. Enumerable.Repeat("0", Length)];

    public string Names => List(Sitters.Select(mate => mate?.Name ?? ""));
    public string Knights => List(Sitters.Select(mate => Digits(mate?.Knights ?? 0)));
    /// <summary>
    /// Each seat has three pairs, open places included, so the position tells the owner: the seat
    /// in slot 2 begins at pair 6, counted from 0.
    /// </summary>
    public string Potions => List(Sitters.SelectMany(PotionsOf));
    public string Requirement => Wire.Raw($"{club.RequirementIn(Language).EscapeString()}/{club.Language}");
    public string AttackedName => NameOf(club.Attack);
    public string AttackerName => NameOf(club.Defence);

    /// <summary>What is meant for the members alone stays with them.</summary>
    public string Description => Wire.Letters(IsOwn ? club.DescriptionIn(Language) : club.DescriptionIn(Language).Split(PublicMark, 2)[^1]);

    /// <summary>All that one learns of another guild.</summary>
    public IEnumerable<(string Name, string Value)> AsOther =>
    [
        ("othergroup", Write()),
        ("othergroupname", Wire.Raw(club.Name)),
        ("othergroupmember", Names),
        ("othergroupdescription", Description),
        ("othergrouprequirement", Requirement),
        ("othergrouprank", Wire.Number(club.Rank)),
        ("othergroupfightcost", Wire.Number(PriceCalculations.GuildAttackPrice)),
        ("othergroupattack", AttackedName),
        ("othergroupdefense", AttackerName),
    ];

    /// <summary>A long list of fields, within which lie blocks of one field for each seat.</summary>
    public string Write()
    {
        Set(0, club.ID);
        Fields[1] = club.Arms;
        Set(3, club.Seats.Count(seat => seat.ID != Seat.Open), club.CatapultLoads);
        // Fields 6 and 7 each carry two numbers, and the raids follow in field 8.
        Set(6, Halves(club.Skill(GroupSkill.Treasure), club.Portal.LifePercent), Halves(club.Skill(GroupSkill.Instructor), club.Portal.Beaten), club.Raids);
        Set(10, club.Attack?.Declarer ?? 0, club.IsYoung ? 1 : 0);
        Set(13, club.Honor);
        SetMuster(364, club.Attack, club.RestsUntil);
        SetMuster(366, club.Defence, club.ProtectedUntil);
        Set(370, club.Knights);
        Set(440, club.Seats.Count(seat => seat.ID == Seat.Open), club.Seats.Count(seat => seat.Rank == GuildRankType.Invited));
        Set(442, (long)club.Clubs.Hotel.MedalOf(club));
        Set(444, club.Clubs.Hotel.PartyOf(club).Booking.Yesterday?.Chests ?? 0);
        Set(372, club.HeroID);
        // Without a hero the client shows no face, but reads one.
        SetPortrait(373, 495, club.SeatOf(club.HeroID) is { } hero ? club.MateOn(hero) : club.Leader);
        SetPortrait(374, 498, club.Leader);
        if (club.HasPet) SetPet();
        foreach (var (slot, seat) in club.Listed.Index()) SetSeat(slot, seat);
        return Wire.Texts(Fields);
    }

    /// <summary>
    /// Blocks lie at least 50 fields apart, so a slot must stay below 50 or it would write into the
    /// next block: slot 3 has its id in field 17 and its level in field 67.
    /// </summary>
    void SetSeat(int slot, Seat seat)
    {
        Set(14 + slot, seat.ID);
        Set(64 + slot, seat.Level);
        // An open place has nobody to look up. Its level, already written, is the least it
        // demands.
        if (seat.ID == Seat.Open) return;
        var mate = club.MateOn(seat);
        // Replaces the level stored on the seat, which can lag behind the member's present one.
        Set(64 + slot, mate.Level);
        // The viewer is here, and says so in steps of an hour only, lest his own presence resend the save.
        Set(114 + slot, mate.Hero == viewer && viewer != null ? now - now % Balance.Hour : mate.LastSeen(now));
        // One field with two meanings: the last portal fight of a member, or the end of an
        // invitation.
        Set(164 + slot, seat.IsMember ? seat.LastPortalFight : seat.Expires);
        Set(214 + slot, mate.Skills[(int)GroupSkill.Treasure]);
        Set(264 + slot, mate.Skills[(int)GroupSkill.Instructor]);
        Set(314 + slot, (long)seat.Rank);
        Set(390 + slot, mate.Skills[(int)GroupSkill.Pet]);
        // Three digits in a fixed order: fought the hydra today, joined the attack, joined the
        // defence. "101" means the first and the last.
        Fields[445 + slot] = $"{Flag(seat.LastHydraFight / Balance.Day == club.Realm.Today)}{Flag(IsPast(seat.AttacksFrom))}{Flag(IsPast(seat.DefendsFrom))}";
    }

    void SetPet()
    {
        const int FullLife = 100;
        int hydra = Beasts.HydraOf(club);
        Set(377, club.Pet, club.HighestPetLevel, hydra, hydra, (long)Beasts.HydraClassOf(club));
        // Once all hydras are beaten none is left to show life for, so it is 0.
        Set(383, club.Hydras.Beaten == Lair.Hydras ? 0 : club.Hydras.LifePercent, FullLife);
        if (IsOwn) Set(385, viewer!.Membership.Beasts!.Pet.Attribute);
    }

    /// <summary>
    /// Takes two fields, foe and time. A pending battle goes before the rest period, which is
    /// marked by -1 and its end. With neither, both stay 0.
    /// </summary>
    void SetMuster(int field, Muster? muster, long quietUntil)
    {
        if (muster != null) Set(field, muster.Foe, muster.Due);
        else if (quietUntil > now) Set(field, CoolingDown, quietUntil);
    }

    /// <summary>
    /// The face is one field of numbers joined by commas, the looks are three fields in a row.
    /// </summary>
    void SetPortrait(int face, int looks, Mate mate)
    {
        Fields[face] = string.Join(',', mate.Face.Select(Digits));
        Set(looks, (long)mate.Gender, (long)mate.Race, (long)mate.Class);
    }

    /// <summary>Fields that follow each other.</summary>
    void Set(int first, params ReadOnlySpan<long> values)
    {
        foreach (long value in values) Fields[first++] = Digits(value);
    }

    /// <summary>
    /// A moment of 0 means that it never happened, and must not pass for long ago.
    /// </summary>
    bool IsPast(long moment) => moment != 0 && moment <= now;

    string NameOf(Muster? muster) => Wire.Raw(club.Clubs.Find(muster?.Foe ?? 0)?.Name ?? "");

    /// <summary>Kind and power of each.</summary>
    static IEnumerable<string> PotionsOf(Mate? mate) =>
        (mate?.Potions ?? []).Select(potion => $"{Digits(potion.Kind)},{Digits(PotionKinds.Power(potion.Kind))}")
        .Concat(Enumerable.Repeat("0,0", PotionsEach)).Take(PotionsEach);

    static string List(IEnumerable<string> entries) => Wire.Raw(string.Join(',', entries));
    /// <summary>
    /// The lower number takes the low 16 bits and must stay below 65536, or it spills into the
    /// upper one: 120 and 50 give 120 + 50 * 65536 = 3276920.
    /// </summary>
    static long Halves(int lower, int upper) => lower + (upper << 16);
    static char Flag(bool isSet) => isSet ? '1' : '0';
    static string Digits(long number) => number.ToString(CultureInfo.InvariantCulture);
}
