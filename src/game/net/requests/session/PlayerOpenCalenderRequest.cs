/*
 * Opens the calendar; the command's spelling is part of what is sent.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerOpenCalenderRequest() : ARequest("PlayerOpenCalender");
