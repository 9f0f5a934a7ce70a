/*
 * Builds the text of a guild fight report from the entries that the parser finds in the message.
 * TextOf puts an introduction first, then those who stayed away, then those who came, with one
 * listing per fight under each heading. BuildMessageIntro words the kind of fight, and Listing
 * writes the members.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The report of a guild's fight: who stayed away, and who came.</summary>
public sealed class GuildFightBlameMessagePresenter : TextMessagePresenter
{
    const string Paragraph = "\n\n";

    protected override int[] SystemIdResponsibilities => [MailLocaHelper.GuildReport];

    /// <summary>Only portal and hydra share a report; of each, the last entry counts.</summary>
    protected override string TextOf(Message message)
    {
        var fights = new GuildFightBlameMessageParser().BlameMessageParsing(message);
        // Any number of entries but one, even zero, becomes a fixed pair, pet before portal. A
        // type without an entry gets a new one that has just its type set, so fights[0] exists
        // below.
        if (fights is not [_]) fights = [LastOf(FightType.GuildPet), LastOf(FightType.GuildPortal)];
        string[] paragraphs =
        [
            BuildMessageIntro(fights[0]),
            LocaProvider.Localize("guild_non_participating_members").Bold(),
            .. fights.Select(fight => Listing(fight, participated: false)),
            LocaProvider.Localize("guild_participating_members").Bold(),
            .. fights.Select(fight => Listing(fight, participated: true)),
        ];
        // Empty introductions and listings are dropped, so they leave no gap between paragraphs.
        return string.Join(Paragraph, paragraphs.Where(text => text != ""));

        GuildFightBlameMessage LastOf(FightType type) => fights.FindLast(fight => fight.FightType == type) ?? new() { FightType = type };
    }

    static string BuildMessageIntro(GuildFightBlameMessage fight)
    {
        string target = RichText.Escape(fight.FightTarget).MakeYellow();
        // A target that is not a number counts as 0; the value matters just for the raid's name.
        int raid = int.TryParse(fight.FightTarget, out int number) ? number : 0;
        // The battle mode is tested before the fight type, so a raid is named as one if its mode
        // is neither defence nor attack.
        return fight switch
        {
            { BattleMode: GuildFightBlameMessage.BattleModes.Defend } =>
                $"{LocaProvider.Localize("guild_action_defense_title")} {LocaProvider.Localize("guild_action_defense_defend_against_other", target)}",
            { BattleMode: GuildFightBlameMessage.BattleModes.Attack } =>
                $"{LocaProvider.Localize("attack")} {LocaProvider.Localize("guild_action_attack_other", target)}",
            { FightType: FightType.Raid } => $"{LocaProvider.Localize("raid")} \"{RaidName().MakeYellow()}\"",
            _ => "",
        };

        string RaidName() => GuildLocaHelper.BuildRaidNameWithDifficulty(MailLocaHelper.GetOpponentText(fight.FightTarget, FightType.Raid), raid);
    }

    static string Listing(GuildFightBlameMessage fight, bool participated)
    {
        var lines = fight.GuildMembers.Where(member => member.Participated == participated).Select(member =>
            $"{CharacterLocaHelper.GetClassTextIcon(member.Class)} {RichText.Escape(member.Name)} "
            + $"({LocaProvider.Localize("level", RichText.Escape(member.Level))})");
        // The pair shares its headings, so each listing is led by the name of its fight. That line
        // is there even when no member follows, which keeps such a listing from being dropped as
        // empty.
        if (GuildFightBlameMessageParser.IsGuildPortalOrPetFight(fight.FightType))
            lines = lines.Prepend(
                LocaProvider.Localize(fight.FightType == FightType.GuildPet ? "monster_name_208" : "lists_fight_type_7").WithColon().MakeYellow());
        return string.Join('\n', lines);
    }
}
