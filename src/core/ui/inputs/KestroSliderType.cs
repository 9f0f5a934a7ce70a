/*
 * Chooses how many ticks KestroSlider.UpdateTicks creates and how they are spaced.
 */
namespace KestroGames.Core.UI;

public enum KestroSliderType { None, ExactValue, TenRange }
