namespace KestroGames.Varnquist.View.Components;

/// <summary>A character's sheet, as far as others follow it: whose equipment it shows decides what items are compared with.</summary>
public interface ICharacterSheet
{
    CharacterScreenMode Mode { get; }
    CompanionType CurrentCompanion { get; }

    /// <summary>The own sheet, opened beside that of another player.</summary>
    bool IsCompareView { get; }

    IItemDisplay InventoryView { get; }
    ScreenPosition Position { get; }

    /// <summary>Where the sheet was opened from, if that was told.</summary>
    VQSourceScreenInfo? SourceScreenInfo { get; }

    /// <summary>The sheets on screen: the current screen itself or those that lie in it.</summary>
    static IEnumerable<ICharacterSheet> Open => ScreenManager.Instance?.CurrentScreen is not { } screen ? []
        : screen.Subscreens.Prepend(screen).OfType<ICharacterSheet>();
}
