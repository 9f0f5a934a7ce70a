namespace KestroGames.Core.UI;

/// <summary>Blends an item into its glowing picture.</summary>
public class ItemGlowShaderHelper : TextureFadeShaderHelper
{
    public ItemGlowShaderHelper() => value = 0.01f;
}
