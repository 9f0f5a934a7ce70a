using System.Reflection;

namespace KestroGames.Varnquist.View.Components;

/// <summary>The rules by which content is named. Nothing is kept: a changed graphics setting holds from the next name on.</summary>
public static partial class ContentIdentifierHelper
{
    public const string SdSuffix = "_sd";

    public static bool UseSdGraphics => GameModelManager.Exists && GameModelManager.CurrentGameModel.Settings.SdGraphics;

    /// <summary>What the names of most content end in while the player wants low-resolution graphics.</summary>
    public static string Suffix => UseSdGraphics ? SdSuffix : "";

    public static ContentIdentifier GetSound(string path) => new(typeof(AudioClip), AsAssetBundle(path), AsAssetName(path));

    /// <summary>"sounds/dot/win" of "sounds/dot/win/loot_rumble".</summary>
    public static string AsAssetBundle(string path) => (Path.GetDirectoryName(path) ?? "").Replace('\\', '/');

    /// <summary>"loot_rumble" of "sounds/dot/win/loot_rumble".</summary>
    public static string AsAssetName(string path) => Path.GetFileName(path);

    public static ContentIdentifier NewWheelIdentifier => WithSuffix<Sprite>("wheel/wheel_2", "ovl_wheel_2");

    /// <summary>The single content object of a type. A type without a name is a mistake in the program.</summary>
    public static ContentIdentifier GetIdentifier(Type? type)
    {
        if (type == typeof(TownSprites))
        {
            var daytime = GameModelManager.CurrentGameModel.Server.GetDaytime(eventOverride: true);
            return TownSprites.GetContentIdentifier(SeasonHelper.IsWinter, daytime, Suffix);
        }
        if (type == typeof(ToiletSprites) && GameModelManager.CurrentGameModel.Tavern.IsCleaningEvent)
            return WithSuffix<ToiletSprites>("tavern/toiletcleansprites", "toiletcleansprites");
        if (type?.GetCustomAttribute<LiesInAttribute>() is not { } place)
            throw new ArgumentException($"Could not find ContentIdentifier for type {type?.FullName}");
        string suffix = place.HasTwin ? Suffix : "";
        return new(place.Kind ?? type, place.Bundle + suffix, place.Asset + suffix);
    }

    static ContentIdentifier WithSuffix<T>(string bundle, string asset) => new(typeof(T), bundle + Suffix, asset + Suffix);
}
