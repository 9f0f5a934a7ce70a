namespace KestroGames.Core.UI;

/// <summary>Tells the material the size of its image.</summary>
public class UIShaderHelper : AShaderHelper
{
    protected override void Refresh(Image image, Material material) => SetSize(image, material);
}
