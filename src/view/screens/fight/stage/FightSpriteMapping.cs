/*
 * Holds the shared fight pictures as plain data, which FightSprites loads once and hands to its
 * callers. A single picture may be null and a list may be empty, so readers have to cope with
 * both.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>All pictures that every fight shares.</summary>
public sealed class FightSpriteMapping
{
    /// <summary>
    /// One is drawn at random for each hit, so the order has no meaning; an empty list gives no
    /// picture.
    /// </summary>
    public List<Sprite> WeaponHits { get; set; } = [];
    public Sprite? MushroomCatapultSprite { get; set; }

    /// <summary>Claws, a swoosh, a splash, fire and an eagle.</summary>
    public List<Sprite> HitAnimation1Frames { get; set; } = [];
    public List<Sprite> HitAnimation2Frames { get; set; } = [];
    public List<Sprite> HitAnimation3Frames { get; set; } = [];
    public List<Sprite> HitAnimation4Frames { get; set; } = [];
    public List<Sprite> HitAnimation5Frames { get; set; } = [];

    public Sprite? ArrowHit { get; set; }
    public Sprite? MagicShield { get; set; }
    public Sprite? MagicGlove { get; set; }
    public Sprite? MagicFireball { get; set; }
    public Sprite? Rage { get; set; }

    /// <summary>By the quality of the song.</summary>
    public List<Sprite> BardNotes { get; set; } = [];

    /// <summary>By the kind of the minion.</summary>
    public List<Sprite> NecromancerMinions { get; set; } = [];
    public List<Sprite> NecromancerMinionWeapons { get; set; } = [];
    /// <summary>
    /// Drawn from at random like WeaponHits, not matched to the minion's tier, whereas
    /// NecromancerMinions is read at tier minus one.
    /// </summary>
    public List<Sprite> NecromancerMinionHits { get; set; } = [];
    public Sprite? NecromancerHealEffect { get; set; }
    public Sprite? NecromancerSummonEffect { get; set; }

    /// <summary>
    /// Shown for FightMode.PaladinStance2, the offensive one for PaladinStance3.
    /// </summary>
    public Sprite? PaladinStanceDefensive { get; set; }
    public Sprite? PaladinStanceOffensive { get; set; }
    public Sprite? SpawnShine { get; set; }
    public Sprite? Shine { get; set; }
    public Sprite? Shine2 { get; set; }
    public Sprite? PaladinRay { get; set; }
    public Sprite? PaladinFire { get; set; }
    public Sprite? PaladinHeal { get; set; }
}
