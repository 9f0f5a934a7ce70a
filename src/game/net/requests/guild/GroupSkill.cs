namespace KestroGames.Varnquist.Network.Requests;

public enum GroupSkill { Treasure = 0, Instructor = 1, Pet = 2 }
