/*
 * Builds the rich text for the tooltip of one tower level, afresh from the model on each call.
 * Describe puts the player's own state first if he fights on that level, then the level's numbers,
 * then up to two lists of players; the private methods supply the single parts. No state is kept
 * here, so the caller has to say whether a move is awaited.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells who fights on a level of the tower, and how the player fares on his own.</summary>
public static class WbTowerToolTip
{
    const int ToolTipIndentedStatsPos = 400;

    public static string Describe(GameModel model, WbTowerLevel level, bool isChangingLevel)
    {
        var worldBoss = model.WorldBoss;
        if (worldBoss.GetTowerLevelData(level) is not { } data) return "";
        string text = (worldBoss.IsJoinedToBattle && worldBoss.TowerLevel == level ? Own(worldBoss, isChangingLevel) : "")
            + ValueLine("wb_joined_players", data.AmountOfFighters.ToNumberString())
            + ValueLine("wb_joined_players_damage", data.DamagePerHour.ToNumberString()) + "\n"
            + ValueLine("wb_active_special_attacks", data.ActiveSpecialAttacks.ToNumberString())
            + (data.MostSpecialAttacks.Count > 0 ? Players("wb_most_special_attacks_last_hour", data.MostSpecialAttacks) + "\n" : "")
            + (data.TopFighters.Count > 0 ? "\n" + Players("wb_most_damage", data.TopFighters) : "");
        return text.AlignLeft(useBold: false);

        // The headline is joined in as the first line, so breaks stand only between lines; the
        // caller adds those around the block.
        string Players(string titleID, List<EventRankItemWithLevel> players) =>
            string.Join('\n', players.Select(player => PlayerLine(player, model.Players.Own.Name)).Prepend(LocaProvider.Localize(titleID)));
    }

    static string Own(WorldBoss worldBoss, bool isChangingLevel)
    {
        string state = isChangingLevel ? Warning("wb_floor_change_hint") : LocaProvider.Localize("wb_joined");
        // Less than one second left counts as inactive, and the special attack and the duration
        // are then left out.
        if (worldBoss.CatapultSecondsLeft < 1) return $"{state}\n\n{Warning("wb_catapult_inactive")}\n\n";
        string special = worldBoss.SpecialAttackActive ? LocaProvider.Localize("wb_special_attack_active").Colorize(VQRichTextHelper.InfoColor) + "\n" : "";
        return $"{state} {LocaProvider.Localize("wb_catapult_active")}\n{special}\n"
            + ValueLine("wb_catapult_duration", WbTexts.Duration(worldBoss.CatapultSecondsLeft));
    }

    static string Warning(string textID) => LocaProvider.Localize(textID).MakeLightRed();

    static string ValueLine(string textID, string value) =>
        $"{LocaProvider.Localize(textID).WithColon()}{VQRichTextHelper.GetPosTag(ToolTipIndentedStatsPos)}{value.ApplyTooltipStylePlain4()}\n";

    static string PlayerLine(EventRankItemWithLevel player, string ownName)
    {
        // The name is escaped because it goes into rich text, while the comparison below needs it
        // raw.
        string line = $"{player.Rank}. {RichText.Escape(player.Name)} ({LocaProvider.Localize("dungeon_enemy_level", player.CharacterLevel.ToNumberString())})";
        return player.Name == ownName ? line.Colorize(VQRichTextHelper.InfoColor) : line;
    }
}
