namespace KestroGames.Core.UI;

/// <summary>An open book whose sheets curl when they are dragged or told to turn. Only the pages that are seen are active.</summary>
public sealed class BookView : Component, IDrag
{
    const int Forward = 1, Backward = -1;
    const float TurnSeconds = 0.55f, FallSeconds = 0.25f;

    /// <summary>The corner runs ahead of the pointer, so that one page's width of dragging turns a sheet.</summary>
    const float DragLead = 1.6f;

    /// <summary>The share of its way beyond which a sheet that is let go turns over.</summary>
    const float TippingPoint = 0.3f;

    /// <summary>How high the corner of a sheet rises that turns by itself.</summary>
    const float Arc = 170;

    /// <summary>Each side twice: pages first load their sprites, and only then know their pictures.</summary>
    static readonly int[] lookingAhead = [Forward, Backward, Forward, Backward];

    [Bound] RectTransform leftPage = null!;
    [Bound] RectTransform rightPage = null!;
    [Bound] PageCurl curl = null!;

    readonly List<SceneObject> shown = [];
    IPageProvider? pages;
    Tween? movement;

    /// <summary>Where the sheet in the air is going; 0 while none is.</summary>
    int way;
    int restedFrames;

    /// <summary>A sheet has come to lie on the other side.</summary>
    public event Action? Flipped;

    /// <summary>The sheet whose front is the right page.</summary>
    public int CurrentPaper { get; private set; }

    public int FirstPaper => 1;
    public int LastPaper => (pages?.Count ?? 0) - 1;
    public bool IsFlipping => way != 0;

    /// <param name="provider">Null leaves the covers empty.</param>
    public void Open(IPageProvider? provider, int paper = 0)
    {
        pages = provider;
        ShowPaper(paper);
    }

    /// <summary>At once; a sheet in the air is forgotten.</summary>
    public void ShowPaper(int paper)
    {
        movement?.Kill();
        curl.Drop();
        way = 0;
        movement = null;
        CurrentPaper = Math.Max(FirstPaper, Math.Min(paper, LastPaper));
        ShowSpread(CurrentPaper);
        restedFrames = 0;
    }

    public void FlipRight() => Flip(Forward);
    public void FlipLeft() => Flip(Backward);

    public void OnBeginDrag(PointerEvent e)
    {
        Rect.ToLocal(e.PressPosition, out var grip);
        Lift(e.Position.X < e.PressPosition.X ? Forward : Backward, byTopCorner: grip.Y > 0);
    }

    public void OnDrag(PointerEvent e)
    {
        if (!IsFlipping || movement != null || !Rect.ToLocal(e.PressPosition, out var from) || !Rect.ToLocal(e.Position, out var to)) return;
        curl.Pull = new(-way * MathF.Max(0, -way * (to.X - from.X)) * DragLead, from.Y - to.Y);
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (IsFlipping && movement == null) LetGo(turnsOver: curl.Pull.X / curl.FullPull.X > TippingPoint, FallSeconds, arc: 0);
    }

    /// <summary>Once the book lies open its neighbouring pages are made ready, in frames of their own, so that a turn waits for no picture.</summary>
    protected override void OnUpdate()
    {
        if (IsFlipping || restedFrames == lookingAhead.Length) return;
        ShowSpread(CurrentPaper + lookingAhead[restedFrames++]);
        foreach (var page in shown) Renderer.Foresee(page.Rect);
        ShowSpread(CurrentPaper);
    }

    void Flip(int direction)
    {
        if (Lift(direction, byTopCorner: false)) LetGo(turnsOver: true, TurnSeconds, Arc);
    }

    /// <summary>Makes pictures of both faces of the next sheet, and uncovers what lies below it. False at the book's ends.</summary>
    bool Lift(int direction, bool byTopCorner)
    {
        int goal = CurrentPaper + direction;
        int index = Math.Min(CurrentPaper, goal);
        if (IsFlipping || goal < FirstPaper || goal > LastPaper || PaperAt(index) is not { Front: { } front, Back: { } back }) return false;
        Show(back, front);
        var right = Renderer.Snapshot(front.Rect);
        var left = Renderer.Snapshot(back.Rect);
        way = direction;
        curl.Lift(way == Forward ? right : left, way == Forward ? left : right, fromSide: way, byTopCorner);
        Show(PaperAt(index - 1)?.Back, PaperAt(index + 1)?.Front);
        return true;
    }

    void LetGo(bool turnsOver, float seconds, float arc)
    {
        var from = curl.Pull;
        var to = turnsOver ? curl.FullPull : Vector2.Zero;
        movement = Tween.Float(() => 0, share => curl.Pull = Vector2.Lerp(from, to, share) - new Vector2(0, arc * MathF.Sin(share * MathF.PI)), 1, seconds)
            .SetEase(Ease.InOutSine).SetTarget(this).OnComplete(() =>
            {
                ShowPaper(CurrentPaper + (turnsOver ? way : 0));
                if (turnsOver) Flipped?.Invoke();
            });
    }

    Paper? PaperAt(int index) => index >= 0 && index <= LastPaper ? pages![index] : null;

    void ShowSpread(int paper) => Show(PaperAt(paper - 1)?.Back, PaperAt(paper)?.Front);

    void Show(SceneObject? left, SceneObject? right)
    {
        foreach (var page in shown) page.Active = false;
        shown.Clear();
        Lay(left, leftPage);
        Lay(right, rightPage);
    }

    void Lay(SceneObject? page, RectTransform place)
    {
        if (page == null) return;
        page.Rect.SetParent(place, keepWorldPosition: false);
        page.Active = true;
        shown.Add(page);
    }
}
