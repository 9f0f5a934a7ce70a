namespace KestroGames.Core.UI;

public static class TouchKeyboardHelper
{
    /// <summary>Pixels that the on-screen keyboard covers; 0 where there is none.</summary>
    public static int GetTouchKeyboardAreaHeight() => (int)Input.KeyboardHeight;
}
