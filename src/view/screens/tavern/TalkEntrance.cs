namespace KestroGames.Varnquist.View.Components;

/// <summary>Whoever wants to talk leans in from the left, and what he has to show follows.</summary>
public sealed class TalkEntrance : Component
{
    const float SpeakerWay = 700, SheetWay = 160;
    const double Seconds = 0.3, Behind = 0.08;

    [Bound] RectTransform speaker = null!;
    [Bound] CanvasGroup sheet = null!;

    Vector2 speakerPlace, sheetPlace;

    /// <summary>On narrow screens he stands behind his sheet.</summary>
    protected override void OnWake()
    {
        speakerPlace = speaker.AnchoredPosition;
        sheetPlace = sheet.Rect.AnchoredPosition;
        if (ScreenManager.IsPortrait) speaker.SiblingIndex = sheet.Rect.SiblingIndex;
    }

    protected override void OnEnabled()
    {
        speaker.AnchoredPosition = speakerPlace - new Vector2(SpeakerWay, 0);
        sheet.Rect.AnchoredPosition = sheetPlace - new Vector2(0, SheetWay);
        sheet.Alpha = 0;
        new Sequence().SetTarget(Object)
            .Insert(0, speaker.MoveAnchoredTo(speakerPlace, Seconds).SetEase(Ease.OutBack))
            .Insert(Behind, sheet.Rect.MoveAnchoredTo(sheetPlace, Seconds).SetEase(Ease.OutBack))
            .Insert(Behind, sheet.AlphaTo(1, Seconds / 2));
    }

    protected override void OnDisabled() => Tween.CompleteAll(Object);
}
