/*
 * Tells how the Value of a SpecialOfferRestriction is to be read.
 */
namespace KestroGames.Varnquist.Models;

public enum SpecialOfferRestrictionType { None = 0, Level = 1, Time = 2, LimitPurchasablePerWeek = 3, TutorialProgress = 4 }
