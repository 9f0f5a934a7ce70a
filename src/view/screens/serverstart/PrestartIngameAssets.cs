namespace KestroGames.Varnquist.View.Components;

/// <summary>The waiting place of a character whose world has not started.</summary>
[LiesIn("prestart/prestartingameassets")]
public sealed class PrestartIngameAssets
{
    public Sprite? Background { get; set; }
    public Sprite? GateTimer { get; set; }
    public Sprite? GateTimerPortrait { get; set; }
}
