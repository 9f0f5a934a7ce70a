namespace KestroGames.Varnquist.View.Components;

public static class UnderworldViewHelper
{
    /// <summary>Looks for a hero to lure. When nobody is found, the player chooses one in the hall of fame.</summary>
    public static void OpenSaveFindHero() => new UnderworldFindHeroAction(
        new OpenUnderworldPrefightDialogCommand().IfStillHere().Execute,
        new OpenRankingCommand(RankingType.Heroes, null, showLureButton: true).IfStillHere().Execute).Execute();
}
