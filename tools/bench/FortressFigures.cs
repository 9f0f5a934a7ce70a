namespace KestroGames.Varnquist.Bench;

static class FortressFigures
{
    /// <summary>Fully built, at night and in the fog, under the attack dialog.</summary>
    [Figure("fortress.frame", "ms", Limit = 12, IsSlow = true)]
    static double UnderDialog() => Measure.MeanFrame("FortressAttack", "on a festive night", frames: 60);

    /// <summary>The same without the dialog, which puts the fireworks out.</summary>
    [Figure("fortress.fireworks", "ms", Limit = 12, IsSlow = true)]
    static double Fireworks() => Measure.MeanFrame("Fortress", "finished, at night, with fireworks and fog", frames: 60);
}
