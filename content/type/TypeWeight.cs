namespace KestroGames.Content;

/// What differs between the weights. Lowercase and capital stems, round strokes of both,
/// thin strokes, slab thickness, serif length, counter of n, air beside each letter, width of figures.
sealed record TypeWeight(int Class, float Stem, float CapStem, float Round, float CapRound,
    float Thin, float Slab, float Serif, float Counter, float Air, float Figure);
