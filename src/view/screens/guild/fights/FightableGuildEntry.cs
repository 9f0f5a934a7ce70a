/*
 * Fills one row with a guild that can be attacked and, on a click, hands the screen an attack
 * order for it. A row may be filled again for another guild, so SetupGuild sets its target, texts
 * and button each time.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The notice of a guild that can be attacked.</summary>
public sealed class FightableGuildEntry : AGuildEntry
{
    [Bound] KestroButton fightButton = null!;
    FightableGuildsScreen parent = null!;
    long guildID;

    public void SetupGuild(FightableGuildsScreen list, Guild ownGuild, BasicGuild guild)
    {
        parent = list;
        guildID = guild.Id;
        Show(guild, " " + GuildLocaHelper.GetRankingDifference(ownGuild, guild), GuildViewHelper.Labelled("honor", guild.Honor.ToNumberString()));
        fightButton.OfferFor("guild_attack_for", PriceCalculations.GuildAttackPrice);
    }

    public void OnOrderGuildFightClicked() => parent.Declare(new GroupAttackDeclareRequest(guildID));
}
