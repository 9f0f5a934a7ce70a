/*
 * Tells SnackTrolley.Tray which light, halo and price card to paint.
 */
namespace KestroGames.Content;

enum TrayLook { Usual, PointedAt, TooDear }
