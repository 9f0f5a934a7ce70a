/*
 * Adds BeforeFirstPet to a reward's amount, so that 1 gives PetStartIndex, and looks up both the
 * localized name and the picture by this monster number.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A pet as reward; the amount is its number.</summary>
public sealed class PetViewData : ASingleRewardViewData
{
    const int BeforeFirstPet = MonsterSprites.PetStartIndex - 1;

    public override string GetLocalizedName(long amount) => LocaProvider.Localize($"monster_name_{amount + BeforeFirstPet}");

    public override void SetRewardIcon(long amount, Image image, float scaleFactor)
    {
        base.SetRewardIcon(amount, image, scaleFactor);
        MonsterSprites.LoadMediumPet(image, (int)amount + BeforeFirstPet);
    }
}
