namespace KestroGames.Varnquist.View.Components;

/// <summary>Turns the pictures of buildings into glinting gold or platinum.</summary>
public sealed class MetalPools : Component
{
    /// <summary>The money upgrades, as the server numbers them.</summary>
    public const int None = 0, Gold = 1, Platinum = 3;

    [Bound] MaterialPool pool = null!;
    [Bound] MaterialPool platinPool = null!;

    /// <summary>Any other upgrade gives the picture its own colours back.</summary>
    public void Coat(Image image, long moneyUpgrade)
    {
        if (moneyUpgrade != Gold) pool.ReturnMaterial(image);
        if (moneyUpgrade != Platinum) platinPool.ReturnMaterial(image);
        if (moneyUpgrade == Gold) pool.GetMaterial(image);
        if (moneyUpgrade == Platinum) platinPool.GetMaterial(image);
    }
}
