/*
 * Shows one pet and compares it with the last one shown: another number loads a new picture, the
 * same number at a higher level starts the hop.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The chosen pet, large on its cushion. It takes fruit, and hops when it has grown.</summary>
public sealed class PetCushion : Component
{
    const float HopSeconds = 0.45f, HopHeight = 70;

    [Bound] Image petImage = null!;

    (int ID, int Level) shown;

    public void Show(Pet pet)
    {
        if (pet.ID != shown.ID) MonsterSprites.Load(petImage, pet.MonsterID());
        else if (pet.Level > shown.Level && Running) Run(Hop());
        shown = (pet.ID, pet.Level);
        petImage.Color = pet.IsOwned ? Color.White : PetPresenter.Pale;
        // A drop on the slot feeds the pet with this number.
        Get<Slot>()!.SlotNumber = pet.ID;
        Get<ToolTip>()!.GetText = () => pet.Description() + "\n"
            + LocaProvider.Localize("pets_attrib_boost_popup", PetsLocaHelper.GetPetTabName(pet.Type), PetsLocaHelper.GetPetBonusAttribute(pet.Type));
    }

    protected override void OnDisabled()
    {
        // Forgotten, so that growth while hidden brings no hop on the next showing.
        shown = default;
        // A hop cut short would leave the picture in the air.
        petImage.Rect.AnchoredPosition = default;
    }

    IEnumerable<Wait> Hop()
    {
        foreach (float elapsed in Frames.During(HopSeconds))
        {
            // Half a sine wave: 0 at the start, 70 after 0.225 seconds, 0 again at 0.45.
            petImage.Rect.AnchoredPosition = new(0, HopHeight * MathF.Sin(MathF.PI * elapsed / HopSeconds));
            yield return Wait.Frame;
        }
        // The last frame need not fall exactly on the end of the wave.
        petImage.Rect.AnchoredPosition = default;
    }
}
