/*
 * Turns the save of a guild into a Guild in the model, either the player's own or another one.
 * Handle checks the save, finds or creates the guild, then writes its plain values, its members
 * and last the lists that travel outside the save. Members are tied together by slot: the same
 * slot number picks a member's field in each block and its entry in the extra lists. GroupSave is
 * the view through which the fields are read by position, and it checks no bounds, so the length
 * test in Handle must come first.
 */
namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Fills a guild from its save, a long list of fields with nine blocks of one field for each member.</summary>
public static class GroupSaveResponseHandler
{
    /// <summary>
    /// Size of each member block. The block of ids fills 14 to 63, so the levels start at 64 and
    /// the next block at 114.
    /// </summary>
    const int Slots = 50;
    /// <summary>
    /// One more than 500, the highest position read below.
    /// </summary>
    const int Length = 501;

    /// <returns>The guild, or nothing when the save was unreadable.</returns>
    public static Guild? Handle(GameModel model, Response response, string messageName, bool isOwn)
    {
        // Null tells the caller that there is no guild to work with; nothing in the model has
        // changed by then.
        if (!response.Success || response.Texts(messageName) is not { } pieces) return null;
        // A short save is refused as a whole, before the model is touched, so no guild ends up
        // half filled.
        if (pieces.Length < Length || !long.TryParse(pieces[0], out long id))
        {
            Log.Error("Can not handle the message if the group id or other fields are missing!");
            return null;
        }
        var v = new GroupSave(pieces);
        var guild = GetOrCreateGuild(model, response, isOwn, id);
        guild.TimeStamp = response.ServerTime(model);
        SetValues(guild, v);
        // Members take their slots before SetCompanions addresses them by slot, and the chat cache
        // is filled after the names are set.
        SetMembers(guild, v, isOwn);
        SetCompanions(guild, response, isOwn);
        model.Chat.AddGuildMembersToChatCache(guild);
        response.AddDirtyModel(model.Guilds);
        return guild;
    }

    static Guild GetOrCreateGuild(GameModel model, Response response, bool isOwn, long id)
    {
        var identity = new WorldIdentity(id, response.Name(isOwn ? "owngroupname" : "othergroupname"),
            model.Server.GetOtherWorld(response.Text("othergroupworld")));
        // A known guild is updated in place, so others holding the object see the new values. Its
        // name is not changed here.
        if (model.Guilds.GetGuild(identity) is { } known) return known;
        // For the own guild the name stored with the player wins over the one in the response,
        // unless it is null or empty.
        string name = isOwn && model.Players.Own.GuildName is { Length: > 0 } own ? own : identity.Name;
        var guild = new Guild(model) { ID = id, Name = name, World = identity.World };
        model.Guilds.AddGuild(guild, identity);
        return guild;
    }

    static void SetValues(Guild guild, GroupSave v)
    {
        guild.COA = new COA(v.Text(1));
        guild.LastDevilRefreshDay = v.Upper(2);
        guild.MemberCount = v[3];
        // Some fields carry two 16-bit numbers. 196613 is 3 * 65536 + 5, so Lower gives 5 and
        // Upper gives 3.
        guild.CatapultMushrooms = v.Lower(4);
        guild.EnemyLifePart1 = v.Upper(4);
        guild.EnemyLifePart2 = v.Lower(5);
        guild.TreasureSkill = v.Lower(6);
        guild.PortalEnemyLifePercent = v.Upper(6);
        guild.InstructorSkill = v.Lower(7);
        guild.GuildPortalLevel = v.Upper(7);
        guild.RaidLevel = v[8];
        guild.NextAttackDungeon = v[9];
        guild.AttackDeclarer = v[10];
        guild.ToYoungToBeAttacked = v[11];
        guild.LeaderLastLogin = v[12];
        guild.Honor = v[13];
        guild.AttackTarget = v[364];
        guild.AttackTime = v[365];
        guild.DefenseTarget = v[366];
        guild.DefenseTime = v[367];
        guild.FightTrigger = v[368];
        guild.LastAutoSaveTime = v[369];
        guild.HallOfKnightsLevel = v[370];
        guild.FortressGroupPower = v[371];
        guild.HeroID = v[372];
        guild.HeroFace = v.Face(373);
        guild.LeaderFace = v.Face(374);
        guild.PetID = (int)v[377];
        guild.MaxPetLevel = (int)v[378];
        guild.HydraLevel = (int)v[379];
        guild.HydraMaxLevel = (int)v[380];
        guild.CurrentHydraClass = (Class)v[381];
        guild.LastHydraBattle = v[382];
        guild.HydraLife = v[383];
        guild.HydraLifeMax = v[384];
        guild.PetAttributes = [v[385], v[386], v[387], v[388], v[389]];
        guild.JoinSlotCount = v[440];
        guild.Invitees = v[441];
        guild.SpecialFlags = (GuildSpecialFlags)v[442];
        guild.TournamentRewardLevelYesterday = v[444];
        guild.HeroGender = (Gender)v[495];
        guild.HeroRace = (Race)v[496];
        guild.HeroClass = (Class)v[497];
        guild.LeaderGender = (Gender)v[498];
        guild.LeaderRace = (Race)v[499];
        guild.LeaderClass = (Class)v[500];
    }

    static void SetMembers(Guild guild, GroupSave v, bool isOwn)
    {
        for (int slot = 0; slot < Slots; slot++)
        {
            long id = v[14 + slot];
            // Id 0 marks an empty slot. Since the guild may be reused, whoever held the slot after
            // an earlier save has to be removed.
            if (id == 0)
            {
                guild.RemoveMember(slot);
                continue;
            }
            var member = new GuildMember(id);
            // Only the last three decimal digits are the level: 2345 gives 345.
            member.Level = (int)(v[64 + slot] % 1000);
            // In another guild the sent status is dropped and 0 stored, except for open join
            // slots.
            member.OnlineStatus = isOwn || member.IsOpenJoinSlot ? v[114 + slot] : 0;
            member.LastFightDate = v[164 + slot];
            member.GoldSkill = v[214 + slot];
            member.XPSkill = v[264 + slot];
            member.PetSkill = v[390 + slot];
            member.Rank = v[314 + slot].ToGuildRankType();
            // One text holds three flags by letter: "101" means fought the hydra, does not join
            // the attack, joins the defense.
            member.HydraFoughtToday = v.Flag(445 + slot, 0);
            member.JoinsAttack = v.Flag(445 + slot, 1);
            member.JoinsDefense = v.Flag(445 + slot, 2);
            guild.AddMember(slot, member);
        }
    }

    /// <summary>Names, knights and potions, which travel in lists of their own.</summary>
    static void SetCompanions(Guild guild, Response response, bool isOwn)
    {
        var names = List(response, guild.IsOwnGuild ? "owngroupmember" : "othergroupmember");
        for (int slot = 0; slot < names.Count; slot++) guild.UpdateMemberName(slot, names.Text(slot));
        // Knights and potions are read only when the own save was asked for and the guild is the
        // own one.
        if (!isOwn || !guild.IsOwnGuild) return;

        var knights = List(response, "owngroupknights");
        for (int slot = 0; slot < knights.Count; slot++) guild.UpdateKnights(slot, knights.Int(slot));

        var potions = List(response, "owngrouppotion");
        // Six numbers for each slot, two for each of three potions: slot 2 reads from 12, 14 and
        // 16. The division drops an incomplete group at the end.
        for (int slot = 0; slot < potions.Count / 6; slot++)
            guild.UpdatePotions(slot, Potion(potions, 6 * slot), Potion(potions, 6 * slot + 2), Potion(potions, 6 * slot + 4));
    }

    /// <summary>
    /// A first number of 0 or less means no potion, given as null.
    /// </summary>
    static Potion? Potion(Fields list, int index) => list.Int(index) > 0 ? new Potion(list.Int(index), -1, list.Int(index + 1)) : null;

    /// <summary>
    /// Trailing commas are cut because Split would turn them into empty entries that count as
    /// slots. An empty text gives an empty list.
    /// </summary>
    static Fields List(Response response, string type) =>
        new(response.Raw(type) is { Length: > 0 } text ? text.TrimEnd(',').Split(',') : []);

    /// <summary>The save's fields by position.</summary>
    readonly struct GroupSave(string[] pieces)
    {
        public string Text(int position) => pieces[position];

        public long this[int position] => ComplexDataTypeHelper.ParseLong(pieces[position]);

        /// <summary>
        /// The cast keeps the low 16 bits with their sign, so 40000 comes out as -25536.
        /// </summary>
        public short Lower(int position) => (short)this[position];

        public short Upper(int position) => (short)(this[position] >> 16);

        /// <summary>
        /// A text too short to have the letter counts as not set.
        /// </summary>
        public bool Flag(int position, int letter) => Text(position) is var flags && letter < flags.Length && flags[letter] == '1';

        /// <summary>
        /// A face is a single field of the save that is itself a list parted by commas.
        /// </summary>
        public FaceData Face(int position) => ResponseHelper.AsFaceData(Array.ConvertAll(Text(position).Split(','), part => (int)LongDataType.Read(part)));
    }
}
