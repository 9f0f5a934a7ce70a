namespace KestroGames.Varnquist.Loca;

/// <summary>Names the snacks of the tournament's shop.</summary>
public static class GuildTournamentLocaHelper
{
    public static string GetSnackTitleTextID(GuildTournamentSnackType type) => $"gt_snack_{(int)type:00}_title";
    public static string GetSnackDescriptionTextID(GuildTournamentSnackType type) => $"gt_snack_{(int)type:00}_description";

    /// <summary>Tickets, or mushrooms where they do not suffice.</summary>
    public static string GetSnackCurrencyString(GuildTournamentSnackPurchaseData data)
    {
        bool enough = GameModelManager.CurrentGameModel.GuildTournament.Tickets >= data.Cost;
        return $"{(enough ? TextIcons.IconTournamentTickets : TextIcons.IconMushroomGuildTournamentShop)} {data.Cost.ToNumberString()}";
    }
}
