/*
 * Splits a number of seconds into four units and passes each to its image's material.
 * SetMaterials, run on waking, gives the images separate copies of the template, since a shared
 * one would show the same number four times. If the template is set later, SetMaterials has to be
 * called again.
 */
namespace KestroGames.Core.UI;

/// <summary>Days, hours, minutes and seconds as four digit images.</summary>
public sealed class Countdown : Component
{
    static readonly Color blue = new(0, 1, 0.9176471f);

    [Bound] Image daysImage = null!;
    [Bound] Image hoursImage = null!;
    [Bound] Image minutesImage = null!;
    [Bound] Image secondsImage = null!;

    /// <summary>
    /// Starts at 0, so a first update with 0 seconds makes no sound.
    /// </summary>
    int lastSecond;

    /// <summary>Each image gets a copy of its own.</summary>
    public Material? DigitMaterialTemplate { get; set; }

    public void UpdateValue(int sec, bool playSound)
    {
        // Days are not wrapped, the smaller units are: 90061 seconds give 1 day, 1 hour, 1 minute
        // and 1 second.
        SetValue(daysImage, sec / 86400, blue);
        SetValue(hoursImage, sec / 3600 % 24, blue);
        SetValue(minutesImage, sec / 60 % 60, blue);
        SetValue(secondsImage, sec % 60, blue);
        // Repeated calls within the same second sound only once. The second is remembered even
        // when playSound is false.
        if (playSound && sec != lastSecond) Tick();
        lastSecond = sec;
    }

    public static void Tick() => SoundPlayer.LoadAndPlay("sounds/misc/prestart_tick", SoundType.Effect, 0.25f, restartExisting: true);

    public static void SetValue(Image? image, int value, Color color)
    {
        if (image?.Material is not { } material) return;
        material.Set("_Value", (float)value);
        material.Set("_Color", color);
        image.MarkDirty();
    }

    public void SetMaterials()
    {
        if (DigitMaterialTemplate is not { } template) return;
        // An image whose material already bears the template's name keeps it, so repeated calls do
        // not replace it.
        foreach (var image in new[] { daysImage, hoursImage, minutesImage, secondsImage })
            if (image.Material?.Name != template.Name) image.Material = template.Copy();
    }

    protected override void OnWake() => SetMaterials();
}
