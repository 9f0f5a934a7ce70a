/*
 * Fills the numbers into the guild tournament's info texts, one switch arm per tab. Some are fixed
 * strings, others come from GuildTournament or the slot's current model.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class GTInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.GuildTournament;

    /// <summary>
    /// Tabs without an arm, such as 2 and 5, fill nothing and return false.
    /// </summary>
    public override bool SetText(InfoTextSlot slot) => slot.Tab switch
    {
        InfoTabContentID.Header => Fill(slot, "500"),
        0 => Fill(slot, "24", "20"),
        1 => Fill(slot, Text(GuildTournament.TicketGenerationTime), Text(GuildTournament.MaxTicketAmount)),
        3 => Fill(slot, "24"),
        4 => Fill(slot, Text(slot.GameModel.GuildTournament.Chests)),
        6 => Fill(slot, "5", "24", "12"),
        7 => Fill(slot, Text(slot.GameModel.GuildTournament.ClaimTimeInDays)),
        _ => false,
    };

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
