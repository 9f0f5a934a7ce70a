/*
 * Shows whether an element has attacked, its total level and its colours, and opens the
 * confirmation on a click. Type must be set before SetDefenseType and before a click, as both read
 * it.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The collar that sends one element into the duel: its own colour outside, the defenders' inside.</summary>
public sealed class PetAttackButton : Component
{
    /// <summary>In the order of the elements.</summary>
    static readonly Color[] colors =
        [new(0.55f, 0.36f, 0.85f), new(0.98f, 0.76f, 0.2f), new(0.36f, 0.64f, 0.22f), new(0.92f, 0.33f, 0.18f), new(0.23f, 0.58f, 0.88f)];

    [Bound] MultiImage buttonImage = null!;
    [Bound] SceneObject checkMark = null!;
    [Bound] KestroText totalLevelText = null!;

    public PetType Type { get; set; }
    public bool Interactable => Button.Interactable;

    /// <summary>
    /// Looked up on first use and kept from then on.
    /// </summary>
    KestroButton Button => field ??= Get<KestroButton>()!;

    public void SetStatus(bool hasAttacked)
    {
        checkMark.Active = hasAttacked;
        // Goes together with the check mark: an element that has attacked cannot be pressed.
        Button.Interactable = !hasAttacked;
        Button.ForceStateUpdate();
    }

    public void SetDefenseType(PetType defenseType)
    {
        buttonImage.Tint1 = colors[(int)Type];
        // Without a defending element both tints are equal; None is caught here before it could
        // serve as an index.
        buttonImage.Tint2 = defenseType == PetType.None ? buttonImage.Tint1 : colors[(int)defenseType];
    }

    public void SetPetsTotalLevel(int totalLevel) => totalLevelText.Text = totalLevel.ToNumberString();

    public void OnClicked() => new OpenPetAttackDialog(Type).Execute();
}
