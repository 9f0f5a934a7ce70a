/*
 * Builds the rich text for a message's row, either one bold line or a bold line with a smaller one
 * below. Pending rewards are handled first and take their title from PendingRewardTexts. The
 * others are told apart by their system message ID, and one without a case of its own shows its
 * subject alone.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What the row of a message says that no player wrote: a line in bold, and perhaps a smaller one.</summary>
public static class MessageSummary
{
    const int SecondLineSize = 88;

    /// <param name="secondsLeft">Until the message is deleted.</param>
    public static string Of(Message message, double secondsLeft)
    {
        if (message is PendingRewardsMessage reward)
        {
            // A payment package, or a reward already in the status ReadClaimed, has no countdown;
            // the empty string then makes Lines leave out the second line.
            bool countsDown = reward is { RewardMessageType: not RewardMessageType.PaymentPackage, PendingRewardStatus: not PendingRewardStatus.ReadClaimed };
            return Lines(PendingRewardTexts.Title(reward, highlight: name => name), countsDown ? TimeLocaHelper.LocalizeAvailableFor(secondsLeft) : "");
        }
        string sender = MailLocaHelper.LocalizeSender(message.Sender);
        string subject = MailLocaHelper.LocalizeSubject(message, showPrefixIcon: false);
        return MailLocaHelper.GetSystemMessageID(message) switch
        {
            MailLocaHelper.GuildDissolved or MailLocaHelper.GuildKick => Lines(sender, subject),
            MailLocaHelper.GuildInvitation => Lines($"{sender.WithColon()} {subject}", TimeLocaHelper.LocalizeAvailableFor(secondsLeft, false)),
            MailLocaHelper.GuildReport => Lines(subject, FightOf(message)),
            _ => Lines(subject, ""),
        };
    }

    /// <summary>
    /// The order counts: a guild pet fight is recognised before BattleMode is looked at. The
    /// fallback may give an empty name, and the row then keeps its subject only.
    /// </summary>
    static string FightOf(Message report) => report switch
    {
        { FightType: FightType.GuildPet } => $"{LocaProvider.Localize("monster_name_208")} / {NameOf(FightType.GuildPortal)}",
        { BattleMode: GuildFightBlameMessage.BattleModes.Attack } => $"{NameOf(FightType.Battle).WithColon()} {LocaProvider.Localize("attack")}",
        { BattleMode: GuildFightBlameMessage.BattleModes.Defend } =>
            $"{NameOf(FightType.Battle).WithColon()} {LocaProvider.Localize("guild_action_defense_title")}",
        _ => NameOf(report.FightType),
    };

    /// <summary>Empty for the kinds that lists have no name for.</summary>
    public static string NameOf(FightType type) => FightLocaHelper.GetFightTypeTextID(type) is { Length: > 0 } id ? LocaProvider.Localize(id) : "";

    /// <summary>
    /// An empty second part must add neither break nor size tag, or the row would gain a blank
    /// line.
    /// </summary>
    static string Lines(string first, string second) =>
        second == "" ? first.Bold() : first.Bold().AddLineBreak() + VQRichTextHelper.ToSize(second, SecondLineSize);
}
