/*
 * Sends a tank through each pipe of a map in turn and checks that it comes out in front of the
 * twin, on ground from which it can go on.
 */
using Game.Ai.Navigation;
using Game.Combat;
using Game.Devices.Wormholes;
using Tests.Net;

namespace Tests.Battle.Arenas;

public sealed class PipeTests
{
    /// <summary>A real tank drives into each pipe of the map, and lands where it can drive on.</summary>
    [GameTest]
    public void Each_pipe_leads_to_its_twin()
    {
        using var battle = new TestBattle("Game_OL_14");
        battle.Frames(2);
        var pipes = Scene.FindAll<NetPipe>().ToList();
        Assert.That(pipes, Is.Not.Empty);
        foreach (var pipe in pipes)
        {
            var (place, way) = (pipe.Object.Position, pipe.Object.Forward);
            // Set down 1.5 metres before the opening and turned by half a circle, so that it faces
            // the pipe.
            var tank = Template.Make(ResourcePath.TankRoot + TankType.E1, at: place + 1.5f * way, turn: pipe.Object.Degrees + new Vector3(0, 180, 0)).Get<NetTankBody>();
            Network.Spawn(tank.Object);
            battle.Until(() =>
            {
                // Steering ends once the tank is 3 metres away, or it would go on driving after
                // the pipe has moved it.
                if (Vector3.Distance(tank.Object.Position, place) < 3)
                    tank.ApplyMoveTowards(new(-way.X, -way.Z), 1);
                return Vector3.Distance(tank.Object.Position, pipe.anotherHole!.Object.Position) < 3;
            });
            battle.Frames(100);
            var landed = tank.Object.Position;
            TestContext.Out.WriteLine($"{place} leads to {pipe.anotherHole!.Object.Position}, and one lands at {landed}");
            // Measures along the twin's direction: landing 4 metres ahead and 2 aside gives 4, and
            // a landing behind it gives a negative number.
            Assert.That(Vector3.Dot(landed - pipe.anotherHole.Object.Position, pipe.anotherHole.Object.Forward), Is.InRange(1, 9));
            Assert.That(NavGround.instance!.IslandNear(landed), Is.EqualTo(NavGround.instance.IslandAt(place)));
            tank.Object.Destroy();
        }
    }
}
