/*
 * Decides whether ScrollRect switches off a bar whose axis cannot scroll.
 */
namespace KestroGames.Engine;

public enum ScrollbarVisibility { Permanent, Hidden }
