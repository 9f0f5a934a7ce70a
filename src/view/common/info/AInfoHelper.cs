namespace KestroGames.Varnquist.View.Components;

/// <summary>Fills the texts of a help page with what only the code knows. Whoever derives from this is found by itself.</summary>
public abstract class AInfoHelper
{
    public abstract InfoType Type { get; }

    /// <summary>Whether it knows the texts of a page.</summary>
    public virtual bool Serves(InfoType type) => type == Type;

    /// <summary>False leaves the text as the page has it.</summary>
    public abstract bool SetText(InfoTextSlot slot);

    public static string GetValueText(string textID, string value) => $"{LocaProvider.Localize(textID).WithColon()} ".MakeYellow() + value;

    public static string GetValueTextPlaceHolder(string textID, string value) => LocaProvider.Localize(textID, value.MakeWhite()).MakeYellow();

    public static string GetPercentageFromFactor(float factor) => (factor * 100).ToPercentStringOptionalDecimals(signed: false);

    public static string PrependUnlockHint(string text) => LocaProvider.Localize("unlock_hint") + text;

    /// <summary>Puts values into the page's text.</summary>
    protected static bool Fill(InfoTextSlot slot, params string[] values) => Write(slot, LocaProvider.Localize(slot.Content.TextID, values));

    /// <summary>Puts a value behind the page's text.</summary>
    protected static bool FillValue(InfoTextSlot slot, string value) => Write(slot, GetValueText(slot.Content.TextID, value));

    /// <summary>Puts a value that stands out into the page's text.</summary>
    protected static bool FillPlaceHolder(InfoTextSlot slot, string value) => Write(slot, GetValueTextPlaceHolder(slot.Content.TextID, value));

    /// <summary>Says first that the player has yet to earn it.</summary>
    protected static bool FillLocked(InfoTextSlot slot) => Write(slot, PrependUnlockHint(LocaProvider.Localize(slot.Content.TextID)));

    protected static bool Write(InfoTextSlot slot, string text)
    {
        slot.Text.Text = text;
        return true;
    }
}
