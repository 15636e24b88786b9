/*
 * Checks what a player learns before an enemy fires: how long a shot is pending, the line from its
 * gun, the mark at the edge of the screen, and that one of two distant enemies grows restless in
 * time. Each test enters one of the small levels below by the path in its Resource attribute,
 * takes its enemies from GameOverDetector.Instance and steps the game with Frames. Where a test
 * needs a certain moment, it sets it up by hand through the driver's Hold, target and ShotIn.
 */
using Game.Ai;
using Game.Battle.Chapters;
using Game.Battle.Levels;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Projectiles;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class TelltaleTests
{
    /// <summary>Whoever watches the muzzle has the time to get away, and more of it if the gun is far, or if there are three of them.</summary>
    [GameTest]
    [TestCase("Tests/Lane", 0.35f)]
    [TestCase("Tests/LaneWithTower", 0.8f)]
    [TestCase("Tests/LaneWithKeep", 0.9f)]
    public void A_shot_is_announced(string level, float warning)
    {
        Enter(level, seconds: 0);
        var (driver, shots, announced) = (GameOverDetector.Instance!.Enemies[0].Object.Find<BTTankController>()!, 0, 0);
        FlyerExplosionObject.onFlyerObjectInit += Count;
        for (var i = 0; i < 20 * Second && shots == 0; i++)
        {
            // Read before the step, so a step counts if a shot was pending when it began. For a
            // warning of 0.35 s the steps must add up to at least 0.3 s.
            announced += driver.ShotIn == null ? 0 : 1;
            Frames(1);
        }
        // The event is static: a handler left on it would go on counting in later tests.
        FlyerExplosionObject.onFlyerObjectInit -= Count;
        // If no shell came, the sum below could have grown for 20 seconds and would prove nothing.
        Assert.That(shots, Is.Positive);
        Assert.That(announced * Time.Step, Is.GreaterThanOrEqualTo(warning - 0.05f));

        void Count(FlyerExplosionObject shell) => shots++;
    }

    /// <summary>A red line shows whom it means, for as long as it can still fire.</summary>
    [GameTest]
    public void A_wreck_aims_at_nobody()
    {
        Enter("Tests/Lane", seconds: 0);
        var (enemy, player) = ((NetTankBody)GameOverDetector.Instance!.Enemies[0], Player);
        var driver = enemy.Object.Find<BTTankController>()!;
        enemy.Object.FindBelow<Telltale>()!.Aiming = 1;
        driver.Hold();
        (driver.target, driver.ShotIn) = (player, 0.5f);
        Frames(2);
        var line = enemy.Object.FindAllBelow<Line>().Single();
        // It has to be on first, or the last check would also pass for a line that never showed.
        Assert.That(line.IsEnabled, Is.True);
        // The test changes nothing but hp here and leaves target and ShotIn alone, so it is his
        // end that puts out the line.
        enemy.hp = 0;
        Frames(2);
        Assert.That(line.IsEnabled, Is.False);
    }

    /// <summary>One sees at the edge of the picture from where somebody outside of it fires, or is about to.</summary>
    [GameTest]
    [TestCase(0, 29, true, 0.5f, 0.9f, TestName = "from above")]
    [TestCase(0, 29, false, 0.5f, 0.9f, TestName = "from above, soon")]
    [TestCase(-27, 0, true, 0f, 0.5f, TestName = "from the left")]
    [TestCase(2, 5, true, null, null, TestName = "from within")]
    public void Fire_from_outside_the_picture_has_a_mark(float aside, float ahead, bool isNow, float? x, float? y)
    {
        Enter("Tests/FarLane");
        var (player, enemy) = (Player, (NetTankBody)GameOverDetector.Instance!.Enemies[0]);
        var driver = enemy.Object.Find<BTTankController>()!;
        driver.Hold();
        // Metres from the player: 27 to the left belongs at (0, 0.5), halfway up the left edge,
        // and 29 ahead near the top, at 0.9, as y grows upwards.
        enemy.Object.Position = player.Object.Position + new Vector3(aside, 0, ahead);
        if (isNow)
            enemy.AIRequestFireAt(player.Center);
        else
            driver.ShotIn = 0.5f;
        Frames(Second / 2);
        // Marks with an alpha of 0 exist but are not seen, and do not count.
        var seen = Scene.FindNamed("edge marks")!.FindAllBelow<UiGroup>().Where(static mark => mark.Alpha > 0).Select(static mark => mark.Object.Position).ToArray();
        Assert.That(seen, Has.Length.EqualTo(x == null ? 0 : 1));
        // Shares of the screen hold at any size: on 1000 by 1000 a mark at (40, 500) becomes
        // (0.04, 0.5), which is 0.04 from (0, 0.5).
        if (x != null)
            Assert.That(Vector2.Distance(new(seen[0].X / Screen.Size.X, seen[0].Y / Screen.Size.Y), new(x.Value, y!.Value)), Is.LessThan(0.15f), $"{seen[0]}");
    }

    /// <summary>Nobody hides from a whole level: he who could come comes, from however far.</summary>
    [GameTest]
    public void Who_is_not_found_is_looked_for()
    {
        Enter("Tests/FarLane");
        var drivers = GameOverDetector.Instance!.Enemies.Select(static enemy => enemy.Object.Find<BTTankController>()!).ToArray();
        Assert.That(drivers.Select(static driver => driver.IsRestless), Is.All.False);
        Frames(11 * Second);
        Assert.That(drivers.Count(static driver => driver.IsRestless), Is.EqualTo(1), "one comes, not all");
    }
}

[Resource("Tests/Lane")]
class Lane : LevelScene
{
    /// <summary>
    /// Both stand in one column, four rows apart, with nothing between them.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        .............
        .e...........
        .............
        .............
        .............
        .@...........
        .............
        """);

    protected override BattleMap Ground => Map;
    protected virtual Role Gunner => Enemy(TankType.E6, BTAILevel.Simple, yaw: 180, hp: 3000, damage: 1);
    /// <summary>
    /// Built anew at each read, so it takes the Gunner of the derived level.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role> { ['@'] = Player(yaw: 0), ['e'] = Gunner };
}

[Resource("Tests/LaneWithTower")]
sealed class LaneWithTower : Lane
{
    protected override Role Gunner => OnTower(base.Gunner);
}

[Resource("Tests/LaneWithKeep")]
sealed class LaneWithKeep : Lane
{
    protected override Role Gunner => Enemy(TankType.E100, BTAILevel.Simple, yaw: 180, hp: 3000, damage: 1);
}

[Resource("Tests/FarLane")]
sealed class FarLane : LevelScene
{
    /// <summary>
    /// One entry of the cast serves both places marked e: two enemies, more than twenty columns
    /// from the player.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        ...........................
        .@......................e..
        ...........................
        ........................e..
        ...........................
        """);

    protected override BattleMap Ground => Map;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['e'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 0, hp: 3000, damage: 1),
    };
}
