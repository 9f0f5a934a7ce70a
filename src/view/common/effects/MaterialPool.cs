/*
 * Lends images their own copies of the prototype, so that each can carry its own position of the
 * light. A loan is keyed by the copy and remembers what the image wore before. ReturnMaterial
 * gives that back and keeps the copy for the next borrower, while OnUpdate moves the light of the
 * copies on loan.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets images glint, each in its own irregular time.</summary>
public sealed class MaterialPool : Component
{
    const float BeforePicture = -0.25f, BehindPicture = 1.2f;

    readonly Stack<Material> free = [];
    readonly Dictionary<Material, MaterialMapping> loans = [];

    public Material MaterialPrototype { get; set; } = MaterialProvider.Glint;
    /// <summary>Pictures a second.</summary>
    public float GlintSpeed { get; set; } = 0.4f;

    public void GetMaterial(Image image)
    {
        // A second loan would record the first copy as the image's old material.
        if (image.Material != null && loans.ContainsKey(image.Material)) return;
        var material = free.TryPop(out var old) ? old : MaterialPrototype.Copy();
        // The light sets off at once; the timer only holds back the second glint.
        loans[material] = new(image.Material) { FXTimer = Time.Real + Rand.Shared.Range(5f, 10f), GlintOffset = BeforePicture };
        image.Material = material;
    }

    public void ReturnMaterial(Image image)
    {
        if (image.Material is not { } material || !loans.Remove(material, out var loan)) return;
        free.Push(material);
        image.Material = loan.OldMaterial;
    }

    protected override void OnUpdate()
    {
        foreach (var (material, loan) in loans)
        {
            loan.GlintOffset += Time.SmoothDelta * GlintSpeed;
            // Both must hold. At 0.4 pictures a second the way from -0.25 to 1.2 takes about 3.6
            // seconds, so a wait of 2 to 7 seconds, counted from the start, may end before the
            // light has left.
            if (loan.GlintOffset > BehindPicture && Time.Real > loan.FXTimer)
            {
                loan.FXTimer = Time.Real + Rand.Shared.Range(2f, 7f);
                loan.GlintOffset = BeforePicture;
            }
            GlintHelper.UpdateGlintByPercentage(material, loan.GlintOffset, 1, 0);
        }
    }
}
