using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Battlefield.Stacks;
using Game.Combat;
using Tests.Net;

namespace Tests.Battle.Chapters;

public sealed class StackTests
{
    static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;

    static BaseLifeObject King => GameOverDetector.Instance!.Enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E100);

    static void Enter()
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone("Game_SA_E2_4");
        Frames(6 * Second);
    }

    /// <summary>Nobody disturbs the player.</summary>
    static void SendGuardsAway()
    {
        foreach (var guard in GameOverDetector.Instance!.Enemies.Where(static enemy => enemy != King).ToArray())
            guard.Object.Position += new Vector3(0, -20, 0);
    }

    static void Shoot(Vector3 place)
    {
        for (var i = 0; i < 5 * Second && !Player.AIFinishCD(); i++)
            Frames(1);
        Player.AIRequestFireAt(place);
        Frames(Second);
    }

    [GameTest]
    public void Ten_hits_from_the_south_lay_five_discs_in_the_north()
    {
        Enter();
        SendGuardsAway();
        var (king, middle) = (King, Scene.FindNamed("DiscStack")!.Position);
        for (var hit = 0; hit < 10; hit++)
        {
            Assert.That(king.hp, Is.EqualTo(king.maxHp));
            Assert.That(king.Object.Position.Y, Is.EqualTo((5 - hit / 2) * DiscModel.Height).Within(0.15f));
            (Player.hp, Player.Object.Position) = (3000, middle + new Vector3(0, 0, -7));
            Shoot(middle with { Y = 0.4f });
        }
        Frames(3 * Second);
        Assert.That(Scene.Active.FindAllBelow<Disc>().Select(disc => disc.Object.Position.Z - middle.Z), Has.Exactly(5).GreaterThan(3));
        Assert.That(king.Object.Position.Y, Is.LessThan(0.3f));
        var whole = king.hp;
        Shoot(king.Center);
        Assert.That(king.hp, Is.LessThan(whole), "down here he is a tank like others");
    }
}
