namespace KestroGames.Varnquist.View.Components;

/// <summary>A row of one of the inbox's lists. Rows are used again while the list scrolls, so each update sets every part.</summary>
public abstract class AInboxItem<T> : KestroListItem where T : class
{
    [Bound] SceneObject? divider;
    [Bound] KestroText? dateText;
    [Bound] KestroText? timeText;

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;

    protected T? Entry { get; private set; }

    public void UpdateItem(T entry, bool isLast)
    {
        Entry = entry;
        divider?.Active = !isLast;
        Show(entry);
    }

    public override void OnClick()
    {
        base.OnClick();
        if (Entry != null) Open(Entry);
    }

    protected abstract void Show(T entry);
    protected abstract void Open(T entry);

    protected void ShowDate(long serverTime)
    {
        var date = GameModel.Server.ToLocalDateTime(serverTime);
        dateText?.Text = TimeLocaHelper.LocalizeMessageDate(date);
        timeText?.Text = TimeLocaHelper.LocalizeMessageTime(date);
    }
}
