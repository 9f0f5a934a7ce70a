namespace KestroGames.Content;

/// <summary>Colours that always go together: metal, its trim, cloth, the wrapping of grips, and gems.</summary>
sealed record ItemStyle(uint Metal, uint Trim, uint Accent, uint Wrap, uint Gem)
{
    public static readonly ItemStyle[] Common =
    [
        new(0xB4BEC6, 0xD9A43A, 0xB5432F, 0x6E4526, 0xD8402E),
        new(0xC89A5A, 0x7A8A8E, 0x5F8F3A, 0x4A2C17, 0x58B848),
        new(0x8FB4D8, 0xE8E0CC, 0x2F62A0, 0x3A3E5E, 0x3FA0E0),
        new(0x7A7488, 0xC08A3E, 0x7A4AA0, 0x2E2430, 0xB050D8),
        new(0x6FA89C, 0xE8C25A, 0xA8324A, 0x5A3A2A, 0xF06080),
    ];

    public static readonly ItemStyle Epic = new(0xA890D8, 0xF0C042, 0x6A2E9A, 0x2A1E48, 0xE060F0);
    public static readonly ItemStyle Legendary = new(0xF8D878, 0xFFF0C0, 0xC8401E, 0x5A1A1A, 0xFF7A20);
}

/// <summary>How rare an item looks: epic ones grow crystals, legendary ones feather wings.</summary>
enum Rank { Common, Epic, Legendary }
