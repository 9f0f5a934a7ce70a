/*
 * Maps SDL keys to the engine's Key. Of answers letters by arithmetic and looks up the rest in a
 * table, which Named builds once by matching the names of the two enums.
 */
using SDL;

namespace KestroGames.Engine;

/// <summary>Letters by what is printed on the key, everything else by its place.</summary>
static class SdlKeys
{
    static readonly Dictionary<SDL_Scancode, Key> byPlace = Named();

    public static Key Of(SDL_Scancode place, SDL_Keycode printed)
    {
        // Needs Key.A to Key.Z to be as contiguous and ordered as SDL's letters.
        if (printed is >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z) return Key.A + (int)(printed - SDL_Keycode.SDLK_A);
        return byPlace.GetValueOrDefault(place);
    }

    static Dictionary<SDL_Scancode, Key> Named()
    {
        // Keys whose names differ between the enums; these go before the match by name.
        var renamed = new Dictionary<string, Key>
        {
            ["LSHIFT"] = Key.LeftShift, ["RSHIFT"] = Key.RightShift, ["LCTRL"] = Key.LeftControl, ["RCTRL"] = Key.RightControl,
            ["LALT"] = Key.LeftAlt, ["RALT"] = Key.RightAlt, ["LGUI"] = Key.LeftMeta, ["RGUI"] = Key.RightMeta,
            ["KP_ENTER"] = Key.KeypadEnter, ["KP_PLUS"] = Key.KeypadPlus, ["KP_MINUS"] = Key.KeypadMinus,
            ["KP_MULTIPLY"] = Key.KeypadMultiply, ["KP_DIVIDE"] = Key.KeypadDivide, ["KP_PERIOD"] = Key.KeypadPeriod,
            ["APOSTROPHE"] = Key.Quote, ["GRAVE"] = Key.Backquote,
        };
        var keys = new Dictionary<SDL_Scancode, Key>();
        foreach (var place in Enum.GetValues<SDL_Scancode>())
        {
            string name = place.ToString()["SDL_SCANCODE_".Length..];
            // "1" becomes "Digit1", as Enum.TryParse would otherwise take the digit for a numeric
            // value; "KP_7" becomes "Keypad7".
            if (name.Length == 1 && char.IsDigit(name[0])) name = "Digit" + name;
            else if (name.StartsWith("KP_", StringComparison.Ordinal) && name.Length == 4 && char.IsDigit(name[3])) name = "Keypad" + name[3];
            // Places without a namesake in Key stay out of the table.
            if (renamed.TryGetValue(name, out var key) || Enum.TryParse(name, ignoreCase: true, out key)) keys[place] = key;
        }
        return keys;
    }
}
