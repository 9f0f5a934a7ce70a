/*
 * The values from 0 up index the TabController's buttons; None is no tab.
 */
namespace KestroGames.Varnquist.View.Screens;

public enum WitchTabs { None = -1, Kettle = 0, Enchantment = 1, Juicer = 2 }
