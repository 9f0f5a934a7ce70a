namespace KestroGames.Varnquist.View.Components;

/// <summary>The row of a player. Its colour tells oneself, those who were attacked, and guild mates.</summary>
public abstract class APlayerRankView<T> : ARankView<T> where T : class, IRankItem
{
    const string NoGuildColor = "#95792C80";

    /// <param name="national">Knows who was attacked.</param>
    protected void SetPlayer(IRanking<T> national, T entry, string guildName, string amount, int honor)
    {
        var own = GameModel.Players.Own;
        SetColumns(entry.Name, guildName, amount, honor);
        SetColor(entry.Name == own.Name ? NamesakeColor(guildName)
            : national.HasAttacked(entry.Name) ? HasAttackedColor
            : guildName != "" && guildName == own.GuildName ? ColorProvider.FontColors.GuildGreen
            : DefaultColor);
        if (guildName == "") affiliationText.Text = LocaProvider.Localize("lists_no_guild").Colorize(NoGuildColor);
    }
}
