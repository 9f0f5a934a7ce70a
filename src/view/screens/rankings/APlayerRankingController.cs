namespace KestroGames.Varnquist.View.Components;

/// <summary>A ranking of the own world whose entries open a hero's sheet.</summary>
public abstract class APlayerRankingController<T> : ARankingController<T> where T : class, IRankItem
{
    protected override ACommand CreateShowEntryCommand(T entry, VQSourceScreenInfo source) =>
        new ShowPlayerCommand(entry.Name, ScreenPosition.Right, CharacterScreenMode.Other, TakeForcedTab(), sourceScreenInfo: source);

    protected virtual CharacterTab TakeForcedTab() => CharacterTab.None;
}
