namespace KestroGames.Content;

/// <summary>What a weapon sounds like when it swings (s), hits (n), is blocked (b) and hits critically (k). The type sets weight and material.</summary>
sealed class WeaponSoundShelf : Shelf
{
    const int Bundles = 4;

    public override void Fill()
    {
        foreach (int type in Range(1, 29))
        {
            Weapon(1, type, weight: 0.7 + type % 7 * 0.22, hertz: 380 + type % 5 * 90);
            Weapon(2, type, weight: 0.5 + type % 4 * 0.12, hertz: 900 + type % 6 * 160);
            Weapon(3, type, weight: 0.45 + type % 3 * 0.15, hertz: 620 + type % 5 * 120);
        }
    }

    void Weapon(int wielder, int type, double weight, double hertz)
    {
        string bundle = $"sounds/wpns/w{wielder}_{type % Bundles}";
        string name = $"wpn_{wielder}_{type}_";
        bool isMagic = wielder == 2;
        Synth swing = isMagic ? new Coins(3, hertz * 1.6, 0.03) : new Swing(weight);
        Synth hit = new Thud(weight, isMagic ? 0.8 : 0.45);
        // The first of magic are also heard as runes, with the blow of the weapon that bears them: each bursts a moment after it.
        if (isMagic && type < 6) hit = new Medley((0.06 - 0.01 * type, hit));
        Put(bundle, name + "s", swing with { Loudness = Loudness.Soft });
        Put(bundle, name + "n", hit with { Loudness = Loudness.Strong });
        Put(bundle, name + "b", new Clang(hertz, 0.45, 0.8) { Loudness = Loudness.Clear });
        Put(bundle, name + "k", new Crush(weight, hertz));
    }
}
