namespace KestroGames.Varnquist.View.Panels;

/// <summary>On nearly square displays the menu can slide away, and does so after each choice.</summary>
public sealed class MenuFolder : Component
{
    [Bound] RectTransform objectToFold = null!;
    [Bound] KestroButton foldUnfoldButton = null!;
    [Bound] KestroButton menuBackground = null!;

    bool isFolded, isFoldable;

    /// <summary>It lies over the screen, until a choice or a click beside it.</summary>
    public bool IsOpen => isFoldable && !isFolded;

    /// <summary>What slides.</summary>
    public RectTransform Tray => objectToFold;

    public Vector2 FoldedPosition { get; set; }
    public Vector2 UnfoldedPosition { get; set; }

    protected override void OnStart()
    {
        foldUnfoldButton.Click.AddListener(ToggleFoldUnfold);
        menuBackground.Click.AddListener(ToggleFoldUnfold);
    }

    /// <summary>A folded menu comes back first: nothing else could open it any more.</summary>
    public void SetFoldable(bool foldable)
    {
        if (!foldable) Unfold();
        isFoldable = foldable;
        foldUnfoldButton.Object.Active = foldable;
        Show();
    }

    public void ToggleFoldUnfold()
    {
        if (isFolded) Unfold();
        else Fold();
    }

    public void Fold() => Place(folded: true);
    public void Unfold() => Place(folded: false);

    void Place(bool folded)
    {
        if (isFolded == folded || !isFoldable) return;
        isFolded = folded;
        objectToFold.AnchoredPosition = folded ? FoldedPosition : UnfoldedPosition;
        Show();
    }

    void Show()
    {
        menuBackground.Object.Active = isFoldable && !isFolded;
        // The arrow points where the menu will go.
        foldUnfoldButton.Rect.LocalScale = new(isFolded ? 1 : -1, 1, 1);
    }
}
