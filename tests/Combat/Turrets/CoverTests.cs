using Game.Combat.Turrets;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Combat.Turrets;

/// <summary>The crosshair and the computer's drivers ask a gun whether a shot gets to somebody. What it answers has to be true.</summary>
public sealed class CoverTests
{
    /// <summary>All tanks, and those that fire otherwise after their skill; and how far away the wall is.</summary>
    static IEnumerable<TestCaseData> Guns =>
        from gun in ((string Type, bool HasChanged)[])[.. TankField.Types.Select(static type => (type, false)), ("T80", true), ("T200", true)]
        from wall in new[] { 4.5f, 8.5f }
        select new TestCaseData(gun.Type, gun.HasChanged, wall);

    [GameTest, TestCaseSource(nameof(Guns))]
    public void A_wall_covers_whom_no_shot_reaches_and_nobody_else(string type, bool hasChanged, float wall)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Play.Place(new SceneObject("wall", at: new(0, 1, wall)) { new BoxCollider { Size = new(12, 2, 3) } });
        var (tank, target) = (TankField.Put(type), TankField.Put("E1", new(0, 0, wall + 4.5f), team: 2, isPlayer: false));
        battle.Frames(20);
        if (hasChanged)
        {
            tank.Skills[0].Show(default);
            battle.Frames(200);
        }
        if (tank.turret is BaseInstallableTurret { turrets.Count: 0 } roof)
            roof.AddTurret(FlyOffedTurret.Make(new(1, TankType.E1, ExplosionObjectType.SS))); // who has no gun of his own has stolen one
        var isCovered = tank.turret!.IsCovered(target.Center);
        if (!hasChanged && TableReader.TankPropertiesTable[(int)tank.tankType].tank_class == "tc_siege")
            Assert.That(isCovered, Is.False, "players read that it shoots over any cover");
        tank.turret.RequestFireAt(target.Center);
        battle.Frames(200);
        Assert.That(target.hp == target.maxHp, Is.EqualTo(isCovered));
    }
}
