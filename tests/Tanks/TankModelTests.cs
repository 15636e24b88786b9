/*
 * Checks the models of the tanks without a battle: that the needed parts are there, that they keep
 * their places at each detail, and that the tracks of the E1 move with it. `Drive` moves the tank
 * and lets a frame pass, then `Phases` reads which look each track shows.
 */
using Game.Tanks.E1;
using Game.Tanks.Kit;

namespace Tests.Tanks;

public sealed class TankModelTests
{
    static IReadOnlyList<TankModel> Tanks => Model.All<TankModel>();

    [TestCaseSource(nameof(Tanks))]
    public void A_tank_stands_on_the_ground_with_all_its_parts_at_each_detail(TankModel tank)
    {
        foreach (var part in new[] { "hull", "turret", "key", "left track", "right track" })
            Assert.That(tank.Piece(part).IsStanding);
        Assert.That(tank.Pieces.Any(piece => piece.IsMarker && piece.Name.EndsWith("muzzle")));
        for (var detail = 0; detail < Model.Details; detail++)
        {
            var sheets = tank.Draft(detail);
            // Names and places are compared in order, so a coarser detail may not drop or shift a
            // piece.
            Assert.That(sheets.Select(sheet => (sheet.Name, sheet.At)), Is.EqualTo(tank.Pieces.Select(piece => (piece.Name, piece.At))));
            var heights = sheets.SelectMany(sheet => sheet.Vertices.Select(vertex => Vector3.Transform(vertex.Position, sheet.ToModel).Y));
            Assert.That(heights.Min(), Is.EqualTo(0).Within(0.03));
        }
    }

    [GameTest]
    public void Links_stay_where_they_touch_the_ground()
    {
        var tank = Play.Place(Model.Of<E1Model>().Stand());
        Drive(tank, new(0, 0, RunningGear.Pitch / RunningGear.Phases), turn: 0);
        // One step forwards leads from look 0 back to the last, 3; the step backwards then leads
        // to 0 again.
        Assert.That(Phases(tank), Is.EqualTo((3, 3)), "the track moves back below the hull");
        Drive(tank, new(0, 0, -RunningGear.Pitch / RunningGear.Phases), turn: 0);
        Assert.That(Phases(tank), Is.EqualTo((0, 0)));
        Drive(tank, default, turn: 4);
        Assert.That(Phases(tank), Is.EqualTo((3, 1)), "turning to the right, the left track goes forwards");
        // 50 m within one frame is no drive, so the looks stay as they were.
        Drive(tank, new(0, 0, 50), turn: 0);
        Assert.That(Phases(tank), Is.EqualTo((3, 1)), "it was put elsewhere");
    }

    static void Drive(SceneObject tank, Vector3 by, float turn)
    {
        tank.Position += by;
        tank.Rotation *= Space.Turn(0, turn);
        Play.Frames();
    }

    static (int Left, int Right) Phases(SceneObject tank)
    {
        return (Of("left track"), Of("right track"));

        int Of(string track) => tank.Part(track).Get<ModelView>().Shape is ModelPiece look ? look.Looks.ToList().IndexOf(look) : -1;
    }
}
