/*
 * Measures scrolling through a guild list in a played client, and resolving a guild battle in a
 * realm that needs no client. Both methods return their own number, so the bench calls them once
 * and takes it as it is. The battle is set up afresh for each of its 15 runs, and only its
 * resolution is timed.
 */
using System.Numerics;
using KestroGames.Engine;
using KestroGames.PracticeWorld;
using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

static class GuildFigures
{
    /// <summary>The list of joinable guilds, each with its arms, scrolling from its top to its end.</summary>
    [Figure("guild.frame", "ms", Limit = 12, IsSlow = true)]
    static double Scrolling()
    {
        const int Frames = 120;
        using var client = new PlayedClient { Host = { DrawsEveryFrame = true } };
        States.Show("JoinableGuilds", "one unfolded", client);
        var list = Main.Root.GetBelow<RecyclingList>()!;
        // The scrollable way is the content's height less the viewport's: 2800 and 400 would give
        // 20 a frame, which ends exactly at the bottom.
        var step = new Vector2(0, (list.Content.Size.Y - list.Viewport.Size.Y) / Frames);
        return Measure.MeanFrame(client, Frames, _ => list.Content.AnchoredPosition += step);
    }

    /// <summary>Two full guilds, all signed up, with the replay stored for a player. As in play, nobody has been seen yet that day.</summary>
    [Figure("world.guildfight", "ms", Limit = 30)]
    static double Battle() => Measure.Median(runs: 15, Fight);

    static double Fight()
    {
        // A new file name for each run, so that none meets the guilds of the run before.
        using var store = new Store(Path.Combine(Files.Folder, $"guildfight-{Guid.NewGuid():N}.db"));
        var realm = new Realm(store, seed: 1);
        var me = realm.Hero("w1", Population.Strangers + 1);
        var clubs = realm.Population("w1").Clubs;
        me.Character.Name = "Bench";
        me.Character.Class = Class.Warrior;
        var own = clubs.Keep(clubs.Find(1)!);
        var foe = clubs.Keep(clubs.Find(2)!);
        me.Membership.Join(own);
        foreach (var club in new[] { own, foe })
        {
            club.Seats.RemoveAll(seat => !seat.IsMember);
            while (!club.IsFull) club.Seats.Add(Seat.For(clubs.FindRecruit(club.Leader.Level, least: 1)!, GuildRankType.Member));
        }
        new War(own).DeclareAttack(foe, me.ID);
        foreach (var seat in own.Seats.Concat(foe.Seats)) seat.AttacksFrom = seat.DefendsFrom = realm.Now;
        // Writes out the set-up first, so that the timed commit is left with what the battle
        // changed.
        realm.Ledger.Commit();
        return Measure.Time(() =>
        {
            Clash.FightDue(clubs, own.Attack!.Due);
            realm.Ledger.Commit();
        });
    }
}
