namespace KestroGames.Varnquist.View.Components;

/// <summary>An egg as reward; the amount is the number of the pet inside.</summary>
public sealed class PetEggViewData : ASingleRewardViewData
{
    const int PetsPerElement = 20;

    public override void SetRewardIcon(long amount, Image image, float scaleFactor)
    {
        base.SetRewardIcon(amount, image, scaleFactor);
        ItemSprites.LoadItem(image, new(ItemType.Egg, (amount - 1) / PetsPerElement + 1));
    }

    public override string LocalizeAmount(long amount, bool showZero, bool useSpacingTag) => ResourceLocaHelper.LocalizePetEgg(ConvertAmount(amount));
}
