/*
 * Names the sizes a monster's shadow can have, with None as default.
 */
namespace KestroGames.Varnquist.View.Components;

public enum ExpeditionMonsterShadowSize { None = 0, Small = 1, Medium = 2, Large = 3 }
