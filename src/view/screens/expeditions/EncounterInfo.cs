/*
 * Fills one slot in a story's row: picture, name and points, a lens on the highlighted encounter
 * and an arrow toward a following one. EncounterCycleInfo calls UpdateValues only for slots it has
 * just switched on, so a hidden slot keeps old values.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One encounter of a story, with its name and its points.</summary>
public sealed class EncounterInfo : Component
{
    [Bound] LocaText nameText = null!;
    [Bound] Image encounterImage = null!;
    [Bound] KestroText score = null!;
    [Bound] SceneObject lens = null!;
    [Bound] SceneObject arrow = null!;

    public void UpdateValues(EncounterData encounter, bool isHighlighted, bool isFollowed)
    {
        ExpeditionsViewHelper.SetRoundEncounterImage(encounter.Type, encounterImage);
        nameText.TextID = ExpeditionsLocaHelper.GetEncounterNameID(encounter.Type);
        ExpeditionsViewHelper.SetScore(score, encounter.Points);
        lens.Active = isHighlighted;
        arrow.Active = isFollowed;
    }
}
