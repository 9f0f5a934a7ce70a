namespace KestroGames.Varnquist.View.Panels;

/// <summary>Takes the click that a step of a tutorial waits for, and hands it to the real element below the panel.</summary>
public sealed class FtaClickArea : ClickArea, IClick
{
    public bool CurrentlyClicked { get; private set; }

    FtaPanel Panel => Object.GetAbove<FtaPanel>()!;

    /// <summary>Covers the reference exactly.</summary>
    public void Setup(RectTransform reference)
    {
        Rect.Parent!.ToLocal(reference.ToScreen(-reference.Pivot * reference.Size), out var lowerLeft);
        Rect.Parent.ToLocal(reference.ToScreen((Vector2.One - reference.Pivot) * reference.Size), out var upperRight);
        Rect.AnchoredPosition = (lowerLeft + upperRight) / 2;
        Rect.SizeDelta = upperRight - lowerLeft;
    }

    public override bool Hits(Vector2 screenPoint) => base.Hits(screenPoint) || HighlightAt(screenPoint) != null;

    public void OnPointerClick(PointerEvent e)
    {
        if (Panel is not { CurrentClickable: { } element, CurrentStep: { } step })
        {
            if (!Panel.HasJustOpened) EndWords(e);
            return;
        }
        element = HighlightAt(e.Position) ?? element;
        bool continuesAfterwards = step.ContinueAction == FtaContinueActions.Continue;
        CurrentlyClicked = true;
        try
        {
            if (!continuesAfterwards) Panel.OnContinueInteraction();
            foreach (var handler in element.GetAllBelow<IClick>().ToArray()) handler.OnPointerClick(e);
            if (continuesAfterwards && ReferenceEquals(Panel.CurrentStep, step)) Panel.OnContinueInteraction();
        }
        finally
        {
            CurrentlyClicked = false;
        }
    }

    /// <summary>The step's other element, where it may be pressed too.</summary>
    SceneObject? HighlightAt(Vector2 screenPoint) =>
        Panel is { CurrentStep.MayPressHighlight: true, CurrentHighlight: { } other } && other.Rect.ContainsScreenPoint(screenPoint) ? other : null;

    /// <summary>The last words of a run may ask for a choice among what they show: the click that ends them there makes it.</summary>
    void EndWords(PointerEvent e)
    {
        var shown = Panel.CurrentHighlight;
        Panel.OnContinueInteraction();
        if (Panel.Object.Active || shown == null || Pointer.HitsAt(e.Position).FirstOrDefault() is not { } hit || !hit.IsWithin(shown)) return;
        Pointer.Send<IClick>(hit, target => target.OnPointerClick(e));
    }
}
