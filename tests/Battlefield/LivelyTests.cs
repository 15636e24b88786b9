/*
 * Shoots at the big crab of the sandpit and follows its height through four seconds, to see it
 * squashed by the shell and upright again at the end.
 */
using Game.Battle.Arenas.Sandpit;
using Game.Battlefield.Scenery;
using Tests.Net;
using Range = Tests.Combat.Projectiles.Range;

namespace Tests.Battlefield;

public sealed class LivelyTests
{
    [GameTest]
    public void A_great_toy_gives_way_to_a_shell_and_stands_up_again()
    {
        Screen.Size = new(1280, 720);
        using var battle = new TestBattle("Game_OL_3", isHost: true);
        battle.Frames(30);
        var crab = Scene.FindAll<Lively>().MinBy(static toy => Vector3.Distance(toy.Object.Position, Sandpit.Crab))!.Object;
        // The model may not be there at first, and without its room there is nothing for the shell
        // to hit.
        while (ModelView.RoomOf(crab).IsNone)
            battle.Frames();
        Range.Fire(from: Sandpit.Crab + new Vector3(0, 1, 6), velocity: new(0, 0, -20));
        // Measured after each frame, because the dip to 0.88 is short and would be missed by a
        // look at the end.
        var heights = Enumerable.Range(0, 4 * Second).Select(_ => { battle.Frames(); return crab.LocalScale.Y; }).ToArray();
        Assert.That((heights.Min(), heights[^1]), Is.EqualTo((0.88f, 1f)).Within(0.05f));
    }
}
