/*
 * Handles the guild messages that come apart from the save: descriptions, requirements, ranks,
 * names of the guilds being fought, skill prices and the lists of guilds to attack or join. The
 * methods for the own guild write to model.Guilds.Own and do nothing while it is null, so that
 * guild has to be in the model first. HandleOtherGroup instead gets its guild from the caller.
 * Both guild lists are cut from one flat text by Groups, which yields whole records only.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class GuildResponseHandler
{
    /// <summary>
    /// Fields for each guild in the list; the reader uses positions 0 to 8. Changing the number
    /// shifts every record after the first.
    /// </summary>
    const int FightableLength = 9;
    /// <summary>
    /// Longer than a fightable record, with positions 0 to 13 in use and the id at 1 instead of 0.
    /// </summary>
    const int JoinableLength = 14;

    /// <summary>What travels beside the save of the own guild.</summary>
    public static void HandleOwnGroup(GameModel model, Response response)
    {
        if (model.Guilds.Own is not { } guild) return;
        // The presence test before each value keeps the earlier one when the response does not
        // bring it.
        if (response.HasMessage("owngroupdescription")) HandleDescription(guild, response.Raw("owngroupdescription"));
        // The rank is kept twice, on the player and on the guild, and both are set here so that
        // they agree.
        if (response.HasMessage("owngrouprank")) model.Players.Own.GuildRank = guild.Rank = response.Number("owngrouprank");
        if (response.HasMessage("owngroupattack")) guild.AttackTargetName = response.Name("owngroupattack");
        if (response.HasMessage("owngroupdefense")) guild.DefenseTargetName = response.Name("owngroupdefense");
        response.AddDirtyModel(guild);
    }

    /// <summary>What travels beside the save of a looked-at guild.</summary>
    public static void HandleOtherGroup(Response response, Guild? guild)
    {
        // A null guild is accepted and ignored, so a caller can pass on the result of a save that
        // could not be read.
        if (guild is null) return;
        if (response.HasMessage("othergroupdescription")) HandleDescription(guild, response.Raw("othergroupdescription"));
        // Needs no presence test of its own, as HandleRequirement ignores a text without "/".
        HandleRequirement(guild, response.Raw("othergrouprequirement"));
        if (response.HasMessage("othergroupfightcost")) guild.FightCost = response.Number("othergroupfightcost");
        if (response.HasMessage("othergroupname")) guild.Name = response.Name("othergroupname");
        if (response.HasMessage("othergrouprank")) guild.Rank = response.Number("othergrouprank");
        if (response.HasMessage("othergroupattack")) guild.AttackTargetName = response.Name("othergroupattack");
        if (response.HasMessage("othergroupdefense")) guild.DefenseTargetName = response.Name("othergroupdefense");
        response.AddDirtyModel(guild);
    }

    public static void OwnGroupName(GameModel model, Response response, string type)
    {
        // Player and guild get the same name. Without an own guild the player's GuildName is left
        // alone too.
        if (model.Guilds.Own is { } guild) model.Players.Own.GuildName = guild.Name = response.Name(type);
    }

    public static void HandleOwnGroupRequirement(GameModel model, Response response, string type)
    {
        if (model.Guilds.Own is { } guild) HandleRequirement(guild, response.Raw(type));
    }

    public static void HandleDescription(Guild guild, string text) => guild.Description = text.UnescapeString();

    /// <summary>What a guild asks of new members, and its language.</summary>
    public static void HandleRequirement(Guild guild, string text)
    {
        var requirement = new Fields(text.Split('/'));
        // "Be active/en" sets the requirement and the language "en". With a single piece both keep
        // their earlier values, and pieces after the second are ignored.
        if (requirement.Count > 1)
        {
            guild.Requirement = requirement.Lines(0);
            guild.ChatLanguage = requirement.Text(1);
        }
    }

    public static void GroupSkillPrice(GameModel model, Response response, string type)
    {
        var own = model.Players.Own;
        var v = response.Numbers(type);
        if (v.Count < 4) return;
        own.TreasurySkillPriceCoins = v[0];
        own.TreasurySkillPriceMushrooms = v[1];
        own.InstructorSkillPriceCoins = v[2];
        own.InstructorSkillPriceMushrooms = v[3];
        // The pet prices are an optional pair: with four or five numbers they stay as they were.
        if (v.Count > 5)
        {
            own.GuildPetSkillPriceCoins = v[4];
            own.GuildPetSkillPriceMushrooms = v[5];
        }
        response.AddDirtyModel(own);
    }

    public static void HandleFightableGroupList(GameModel model, Response response, string type)
    {
        // After a failed response both the old list and its update time stay.
        if (!response.Success) return;
        // The time is set even if no guild follows, so an empty list still counts as updated.
        model.Guilds.FightableGuildsLastUpdate = model.Server.EstimatedServerTime;
        model.Guilds.FightableGuilds.Clear();
        // With 20 pieces, Groups gives two guilds and drops the last two pieces. Records whose id
        // is not above 0 are skipped.
        foreach (var p in Groups(response, type, FightableLength))
            if (p.Number(0) > 0)
                model.Guilds.FightableGuilds.Add(
                    new BasicGuild(p.Number(0), p.Text(1), new COA(p.Raw(2)), p.Number(3), p.Number(4), p.Number(5), p.Number(6), p.Number(7), p.Number(8)));
    }

    public static void HandleJoinableGroupList(GameModel model, Response response, string type)
    {
        if (!response.Success) return;
        model.Guilds.JoinableGuildsLastUpdate = model.Server.EstimatedServerTime;
        model.Guilds.JoinableGuilds.Clear();
        // The fields lie in another order than the constructor takes them, so check each position
        // against its argument when changing either side.
        foreach (var p in Groups(response, type, JoinableLength))
            if (p.Number(1) > 0)
                model.Guilds.JoinableGuilds.Add(new JoinableGuild(p.Number(1), p.Text(2), new COA(p.Raw(8)), p.Number(3), p.Number(9),
                    p.Number(10), p.Number(11), p.Number(0), 0,
                    p.Number(4), (short)p.Number(6), (short)p.Number(5), p.Number(7), p.Lines(12), p.Text(13)));
        response.AddDirtyModel(model.Guilds);
    }

    /// <summary>
    /// The message is only logged; its content does not reach the model.
    /// </summary>
    public static void LastGroupFightExp(GameModel model, Response response, string type) => Log.Warning("LastGroupFightExp not handled!");

    /// <summary>Guilds lie one after the other in one text; a last one that is not whole is left out.</summary>
    static IEnumerable<Fields> Groups(Response response, string type, int length) =>
        response.Raw(type).Split('/').Chunk(length).Where(pieces => pieces.Length == length).Select(pieces => new Fields(pieces));
}
