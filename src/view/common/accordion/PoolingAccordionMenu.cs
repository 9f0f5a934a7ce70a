namespace KestroGames.Varnquist.View.Components;

/// <summary>An accordion whose tabs are made from a template and used again.</summary>
public sealed class PoolingAccordionMenu : AccordionMenu
{
    [Bound] AccordionTab tabTemplate = null!;

    Pool<AccordionTab>? tabPool;

    public Pool<AccordionTab> TabPool =>
        tabPool ??= new(() => Templates.Instantiate(tabTemplate, Rect), tab => AddTab(tab, expanded: false), tab => RemoveTab(tab));

    public AccordionTab CreateTab() => TabPool.Get();

    public void ReleaseAll() => TabPool.ReturnAll();
}
