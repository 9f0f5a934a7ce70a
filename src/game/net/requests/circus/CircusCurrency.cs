namespace KestroGames.Varnquist.Network.Requests;

public enum CircusCurrency { Ticket = 0, SuperTicket = 1, Mushroom = 2 }
