/*
 * Fills one reused row of a ranking list. The controller calls Bind, which sets what the rank
 * alone decides and then, through RefreshCellView, asks the controller for the entry. The
 * controller answers with Show, at once and again when entries arrive, and Show chooses between
 * SetLoading and the subclass's SetData. A subclass writes its texts with SetColumns and its
 * colour with SetColor. Bind must come first, since refreshing and selecting both go through the
 * controller that it stores.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A row of a ranking: rank, name, whom it belongs to, an amount, and honour.</summary>
public abstract class ARankView<T> : Component, IRefreshedRow where T : class, IRankItem
{
    const float FaintAlpha = 0.5f;

    const string Loading = "...";

    [Bound] protected KestroText affiliationText = null!;
    [Bound] KestroText rankText = null!;
    [Bound] KestroText nameText = null!;
    [Bound] KestroText amountText = null!;
    [Bound] KestroText honorText = null!;
    [Bound] SceneObject selection = null!;
    [Bound] SceneObject oddGround = null!;
    [Bound] SceneObject ownGround = null!;
    [Bound] List<SceneObject> laurels = [];

    ARankingController<T> controller = null!;

    public Color DefaultColor { get; set; }
    public Color HasAttackedColor { get; set; }
    public Color OwnColor { get; set; }

    /// <summary>From 1.</summary>
    public long Rank { get; private set; }

    /// <summary>Null while it is on its way.</summary>
    public T? Entry { get; private set; }

    public bool IsSelected => selection.Active;
    public Color Ink => nameText.Color;

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>In a list of all worlds the affiliation is the world's domain.</summary>
    protected bool IsGlobal { get; private set; }

    /// <summary>
    /// If true, SetLoading writes the rank over the dots, since the rank is known before the entry
    /// is.
    /// </summary>
    protected virtual bool KeepsRankWhileLoading => false;

    KestroText[] Texts => [rankText, nameText, affiliationText, amountText, honorText];

    public void Bind(ARankingController<T> list, long rank, bool isGlobal)
    {
        controller = list;
        Rank = rank;
        IsGlobal = isGlobal;
        oddGround.Active = rank % 2 == 1;
        // The first laurel belongs to rank 1, the second to rank 2. A higher rank switches them
        // all off, so a reused row keeps none from its former rank.
        foreach (var (index, laurel) in laurels.Index()) laurel.Active = rank == index + 1;
        RefreshCellView();
    }

    public void RefreshCellView() => controller.Fill(this);

    public void OnSelected()
    {
        controller.SelectEntry(Rank, clickedOnEntry: true);
        Input.Selected = null;
    }

    public void Show(T? entry, bool isSelected)
    {
        Entry = entry;
        selection.Active = isSelected;
        if (entry == null) SetLoading();
        else SetData(entry);
    }

    protected abstract void SetData(T entry);

    protected virtual void SetLoading()
    {
        foreach (var text in Texts) text.Text = Loading;
        if (KeepsRankWhileLoading) rankText.Text = Rank.ToNumberString();
        SetColor(DefaultColor with { A = FaintAlpha });
    }

    /// <summary>
    /// Name and affiliation are escaped, so a subclass that wants coloured text in a column must
    /// set it after this call.
    /// </summary>
    protected void SetColumns(string name, string affiliation, string amount, int honor)
    {
        rankText.Text = Rank.ToNumberString();
        nameText.Text = RichText.Escape(name);
        affiliationText.Text = RichText.Escape(affiliation);
        amountText.Text = amount;
        honorText.Text = honor.ToNumberString();
    }

    protected void SetColor(Color color)
    {
        foreach (var text in Texts) text.Color = color;
        // The ground follows from the colour alone: a subclass marks the own row by passing
        // OwnColor, and any other colour clears the mark of a reused row.
        ownGround.Active = color == OwnColor;
    }

    /// <summary>The colour of a row with the own name, which in another world is somebody else's.</summary>
    protected Color NamesakeColor(string domain) => !IsGlobal || domain == GameModel.Server.CurrentServerDomain ? OwnColor : DefaultColor;
}
