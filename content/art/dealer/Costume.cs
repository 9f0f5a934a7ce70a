namespace KestroGames.Content;

/// <summary>What Mister Mould goes as. It decides his hat, and what grows in front of his stall.</summary>
enum Costume { Himself, Jester, Cake, Wreath, Sleeper, Reveller, Witch, Hiker, Banker, Bucket, Gardener, Hare, Seer, King, Nobody }
