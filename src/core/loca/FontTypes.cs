namespace KestroGames.Core.Loca;

public enum FontTypes
{
    /// <summary>The regular text font.</summary>
    TobiLight,
    /// <summary>The bold text font.</summary>
    TobiBlack,
    /// <summary>Japanese.</summary>
    Irohamaru,
    /// <summary>Simplified Chinese.</summary>
    SourceHanSerifSC,
    /// <summary>Greek and Cyrillic.</summary>
    RodrigoTypo,
    /// <summary>Korean.</summary>
    BlackHanSans,
    /// <summary>The cipher of encoded scrapbook entries.</summary>
    Drachenklaue,
}
