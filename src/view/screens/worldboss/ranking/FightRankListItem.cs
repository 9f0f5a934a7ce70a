namespace KestroGames.Varnquist.View.Components;

/// <summary>A fallen giant: for each of his parts who broke it and who hurt it most.</summary>
public sealed class FightRankListItem : EventRankListItem
{
    /// <summary>From the top part down, the last hit before the most damage.</summary>
    [Bound] List<KestroText> victorTexts = [];
    [Bound] List<SceneObject> victorHighlights = [];

    public override void UpdateItem(long rankIndex, EventRankItem? rankItem, long maxRank, bool isOwn, bool showSeparator)
    {
        var fight = rankItem as WbFightRankItem;
        entryText.Text = fight == null ? "" : LocaProvider.Localize("wb_enemy_name", fight.BossLevel.ToNumberString());
        WbFighterInfo?[] victors = [.. (fight?.LevelInfos ?? []).SelectMany(level => new[] { level.Killer, level.HighestDamageDealer })];
        foreach (var (index, text) in victorTexts.Index())
        {
            var victor = victors.ElementAtOrDefault(index);
            text.Text = RichText.Escape(victor?.NameAndLevel ?? "");
            victorHighlights[index].Active = victor?.Name == GameModelManager.CurrentGameModel.Players.Own.Name;
        }
    }
}
