using Game.Battle.Chapters.E7;
using Game.Combat;

namespace Tests.Battle.Chapters;

public sealed class HollowTests
{
    /// <summary>What is seen of a tank, in metres below it, and how far its nose looks down.</summary>
    static (float Depth, float Nose) Seen(NetTankBody tank) => (tank.Object.Position.Y - Look(tank).Position.Y, -Look(tank).Forward.Y);

    static SceneObject Look(NetTankBody tank) => tank.Object.FindBelow<PositionInterpolation>()!.Object;

    /// <summary>The ground is flat there, and so only what is seen sinks.</summary>
    [GameTest]
    public void A_tank_dips_into_a_hole_over_which_it_drives()
    {
        Screen.Size = Screen.UsualSize;
        var hands = new Hands("Game_SA_E7_4", seed: 1);
        var (tank, hole) = ((NetTankBody)BaseCampObject.localCampObject!, Scene.Find<Hollow>()!.Object.Position);
        foreach (var (ahead, depth, nose) in new[] { (-4f, 0f, 0f), (-1.2f, 0.17f, 0.25f), (0, 0.35f, 0), (1.2f, 0.17f, -0.25f), (-4, 0, 0) })
        {
            (tank.Object.Position, tank.Object.Rotation) = (hole + new Vector3(0, 0, ahead), Quaternion.Identity);
            hands.Wait(0.2f);
            var seen = Seen(tank);
            Assert.That(seen.Depth, Is.EqualTo(depth).Within(0.08f), $"{ahead} m from its middle");
            Assert.That(seen.Nose, Is.EqualTo(nose).Within(0.07f), $"{ahead} m from its middle");
            Assert.That(tank.Object.Position.Y, Is.EqualTo(hole.Y).Within(0.05f));
        }
    }
}
