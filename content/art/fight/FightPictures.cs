/*
 * Turns a picture name into a square painting of a hit, a missile or another fight effect. Paint
 * creates a Figure centred on the origin, lets Spells or Blows fill it according to the first
 * word, then moves the canvas to the middle and draws the figure there.
 */
namespace KestroGames.Content;

/// <summary>"hit/7" where a spell lands, "shot/2/7" and "shot/3/7/2" for what flies there, "fight/rage" and the frames "fight/claws/3".</summary>
[Draws("hit", "shot", "fight")]
sealed class FightPictures : RuledPainter
{
    /// <summary>
    /// Paint divides by this count to get the time, so changing it shifts the moment that every
    /// frame shows. Frame 1 is at .05 and frame 10 at .95, the middle of each tenth.
    /// </summary>
    public const int Frames = 10;

    const int Side = 512;

    public override IEnumerable<string> Examples => Enumerable.Range(1, 4).SelectMany(number => (string[])[$"hit/{number}", $"shot/2/{number}", $"shot/3/{number}/1",
        $"fight/weaponhit/{number}"]).Concat(["fight/claws/4", "fight/swoosh/5", "fight/splat/6", "fight/fire/5", "fight/eagle/5", "fight/mushroomcatapultsprite",
        "fight/arrowhit", "fight/magicshield", "fight/magicglove", "fight/magicfireball", "fight/rage", "fight/note/1", "fight/minion/1", "fight/minion/2",
        "fight/minion/3", "fight/minionweapon/1", "fight/minionhit/1", "fight/necromancerhealeffect", "fight/necromancersummoneffect", "fight/paladinstancedefensive",
        "fight/paladinstanceoffensive", "fight/spawnshine", "fight/shine", "fight/shine2", "fight/paladinray", "fight/paladinfire", "fight/paladinheal", "fight/weapon/0",
        "fight/weapon/4"]);

    public override SKSizeI Size(ArtName name) => new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        // For a fight picture the frame number is left out of the seed, so all frames of one
        // animation start from the same dice and do not flicker.
        var figure = new Figure(new Dice(name.Word == "fight" ? $"fight/{name[1]}" : name.Full))
        {
            InkWidth = 6, ContourWidth = 8,
            Frame = new SKRect(-Side / 2f, -Side / 2f, Side / 2f, Side / 2f)
        };
        if (name.Word == "hit") new Spells(figure).Hit(name.Number(1, 1));
        else if (name.Word == "fight") new Blows(figure).Draw(name[1], name.Number(2, 1), (name.Number(2, 1) - .5) / Frames);
        else if (name[1] == "2") new Spells(figure).Bolt(name.Number(2, 1));
        else new Spells(figure).Arrow(name.Number(2, 1), name.Number(3, 1));
        canvas.Translate(Side / 2f, Side / 2f);
        figure.Draw(canvas);
    }
}
