/*
 * Puts what its owner passes in into the bound images, the text and the countdown, and hands
 * button clicks on as events. It decides nothing about logging in or creating characters itself.
 */
namespace KestroGames.Core.UI;

/// <summary>Shown over a world that has not started yet.</summary>
public sealed class ServerStartOverlay : Component
{
    [Bound] LocaText titleText = null!;
    [Bound] Countdown countdown = null!;
    [Bound] KestroText bulletPointsText = null!;
    [Bound] Image brannockImage = null!;
    [Bound] Image quibbetImage = null!;
    [Bound] Image backgroundImage = null!;
    [Bound] Image machineImage = null!;
    [Bound] Image lightsImage = null!;
    [Bound] Image? frameLeftImage;
    [Bound] Image? frameRightImage;

    public event Action? LoginClicked;
    public event Action? CreateCharacterClicked;

    public LocaText TitleText => titleText;

    public void SetAssets(Sprite? brannock, Sprite? quibbet, Sprite? background, Sprite? machine, Sprite? lights, Sprite? frameLeft, Sprite? frameRight)
    {
        // Each call overwrites all seven pictures, so a null sprite replaces the one shown before.
        // Only an image that is not bound is passed over, as the two frames may be.
        Show(brannockImage, brannock);
        Show(quibbetImage, quibbet);
        Show(backgroundImage, background);
        Show(machineImage, machine);
        Show(lightsImage, lights);
        Show(frameLeftImage, frameLeft);
        Show(frameRightImage, frameRight);

        static void Show(Image? image, Sprite? sprite)
        {
            if (image != null) image.Sprite = sprite;
        }
    }

    public void SetBulletPoints(IReadOnlyList<string>? texts)
    {
        // Null and an empty list leave the former text standing. The entries are joined without a
        // separator, so a line break between them has to come from ToBulletPoint.
        if (texts is not { Count: > 0 }) return;
        bulletPointsText.Text = string.Concat(texts.Select(VQRichTextHelper.ToBulletPoint));
    }

    public void UpdateTimer(int sec) => countdown.UpdateValue(sec, true);

    public void OnLoginClicked() => LoginClicked?.Invoke();
    public void OnCreateCharacterClicked() => CreateCharacterClicked?.Invoke();
}
