/*
 * Puts each tank through the same course: it stands, drives for a second, fires at one order,
 * hits, and dies while it may still be firing. The table `Tanks` says what is expected of each,
 * and a test of its own compares its names with the templates that `TankField` finds. A further
 * test compares the colliders of each tank with its visible model. One frame is 20 ms, so 50
 * frames make a second.
 */
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Game.Tanks.Kit;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>
/// In the table each time stands for one shell: E8 with 0, 0.4 and 0.8 fires three. No times, as
/// for E4, mean that no flying shell may appear, and a speed of null is not checked.
/// </summary>
public sealed class TankBattleTests
{
    /// <summary>What each tank fires at one order: the kind, how fast in metres per second, and how many seconds after the order.</summary>
    static readonly TestCaseData[] Tanks =
    [
        Case("ItalianCannon", ExplosionObjectType.SAS, null, 0),
        Case("E1", ExplosionObjectType.SS, 12, 0),
        Case("E2", ExplosionObjectType.SS, 12, 0, 0.4f),
        Case("E3", ExplosionObjectType.SBM, null, 0.45f),
        Case("E4", ExplosionObjectType.SL, null),
        Case("E5", ExplosionObjectType.SAS, null, 0),
        Case("E6", ExplosionObjectType.SS, 20, 0),
        Case("E7", ExplosionObjectType.SGM, 3, 0, 0.5f),
        Case("E8", ExplosionObjectType.SS, 12, 0, 0.4f, 0.8f),
        Case("E9", ExplosionObjectType.SS, 12, 0),
        Case("E10", ExplosionObjectType.HSS, 12, 0),
        Case("E11", ExplosionObjectType.SS, 12, 0),
        Case("E100", ExplosionObjectType.HSS, 12, 0, 0.2f, 0.4f),
        Case("E101", ExplosionObjectType.SS, 22, 0),
        Case("T1", ExplosionObjectType.SS, 12, 0),
        Case("T2", ExplosionObjectType.SL, null),
        Case("T50", ExplosionObjectType.SS, 12, 0),
        Case("T3", ExplosionObjectType.SL, null),
        Case("T4", ExplosionObjectType.SL, null),
        Case("FireTank", ExplosionObjectType.SS, 12, 0),
        Case("GatherTank", ExplosionObjectType.SS, 12, 0),
        Case("T1500", ExplosionObjectType.SGM, null, 0.25f, 0.75f),
        Case("T1501", ExplosionObjectType.SS, 12, 0),
        Case("ArmadaTank", ExplosionObjectType.SS, 12, 0),
        Case("T30", ExplosionObjectType.SAS, null, 0, 0.4f),
        Case("T31", ExplosionObjectType.SBM, null, 0.45f),
        Case("T40", ExplosionObjectType.RC_S_GM, 3, 0, 0.5f),
        Case("T34", ExplosionObjectType.SS, 12, 0),
        Case("T60", ExplosionObjectType.SS, 12, 0),
        Case("T61", ExplosionObjectType.SS, 12, 0, 0.2f),
        Case("T70", ExplosionObjectType.SS, 12, 0),
        Case("T80", ExplosionObjectType.SS, 14.4f, 0),
        Case("T100", ExplosionObjectType.SS, 12, 0, 0.4f),
        Case("T101", ExplosionObjectType.MausTank_HE_SHELL, 20, 0.2f),
        Case("T200", ExplosionObjectType.SAS, null, 0),
        Case("AegisTank", ExplosionObjectType.SS, 12, 0),
        Case("PuppetTank", ExplosionObjectType.SS, 12, 0),
        Case("TigerTank", ExplosionObjectType.HSS, 12, 0),
        Case("KongFuTank", default, null),
        Case("SpaceTank", ExplosionObjectType.SS, 12, 0),
    ];

    /// <summary>
    /// The order of the rows does not matter, but a missing, doubled or surplus name fails.
    /// </summary>
    [Test]
    public void All_are_tried() => Assert.That(Tanks.Select(tank => tank.Arguments[0]), Is.EquivalentTo(TankField.Types), "Say here what the new one fires.");

    [GameTest, TestCaseSource(nameof(Tanks))]
    public void A_tank_stands_drives_fires_as_it_should_and_hits(string type, ExplosionObjectType shell, float? speed, float[] times)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, target) = (TankField.Put(type), TankField.Put("E1", new(0, 0, 14), team: 2, isPlayer: false));
        battle.Frames(50);
        if (tank.turret is BaseInstallableTurret { turrets.Count: 0 } roof)
            roof.AddTurret(FlyOffedTurret.Make(new(1, TankType.E1, ExplosionObjectType.SS))); // who has no gun of his own has stolen one
        Assert.That(tank.Object.Position.Y, Is.EqualTo(0).Within(0.02f), "it stands");
        // Leaning by less than about 2.6 degrees.
        Assert.That(tank.Object.Up.Y, Is.GreaterThan(0.999f), "it is upright");

        // The tank starts at z = 0 and drives for 50 frames, one second, so its z in metres is its
        // speed in metres per second.
        for (var i = 0; i < 50; i++)
        {
            tank.ApplyMoveTowards(Vector2.UnitY, 1);
            battle.Frames();
        }
        Assert.That(tank.Object.Position.Z, Is.EqualTo(tank.speed).Within(0.15f), "it drives as fast as its table says");
        if (tank.turret!.Range < 10) // he has no gun, and has come near
            target.ChangePosition(tank.Object.Position + new Vector3(0, 0, tank.turret.Range));
        // A second without orders, so that the shot does not follow straight upon the drive or the
        // target's move.
        battle.Frames(50);

        // Listening begins just before the order, so that `Time.Now - order` can be set against
        // the times in the table.
        var shots = new List<(ExplosionObjectType Type, float Speed, double Time)>();
        FlyerExplosionObject.onFlyerObjectInit += flyer => shots.Add((flyer.MyExplosionObjectType, flyer.MyRigidBody!.Velocity.Length(), Time.Now));
        var order = Time.Now;
        tank.turret.RequestFireAt(target.Center);
        // 4 s, enough for the last shell of a salvo and for its flight to the target.
        battle.Frames(200);
        // The kind is repeated once for each time, so the number of shells is checked too; with no
        // times the list must be empty.
        Assert.That(shots.Select(shot => shot.Type), Is.EqualTo(times.Select(_ => shell)));
        if (speed != null)
            Assert.That(shots.Select(shot => shot.Speed), Is.All.EqualTo(speed).Within(0.1f));
        // Two frames of 20 ms are allowed, and a trifle for rounding.
        Assert.That(shots.Select(shot => shot.Time - order), Is.EqualTo(times).Within(0.041f));
        // Health is the measure here, so this also holds for tanks that fire no flying shell.
        Assert.That(target.hp, Is.LessThan(target.maxHp), "it hits");
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp), "and not itself");

        // The deadly hit comes 0.1 s after this order, in the midst of a salvo: E8 still has
        // shells due at 0.4 and 0.8 s.
        tank.turret.RequestFireAt(target.Center);
        battle.Frames(5);
        tank.SerAPI_ApplyDamage(new() { isFatalDamage = true }, null);
        battle.Frames(300);
        Assert.That((tank.hp, tank.Object.IsActive), Is.EqualTo((0, false)), "it dies, also while it fires");
    }

    /// <summary>Guns, pennants and the like stand out.</summary>
    [GameTest, TestCaseSource(nameof(Models))]
    public void Its_colliders_are_where_it_is_seen(TankModel model)
    {
        // The centre of a box is taken as a place in the tank's own space; the position of the
        // object that carries it is not added.
        var boxes = Template.Draft($"0Tanks/{model.Pieces[0].Name}").FindAllBelow<BoxCollider>().FindAll(static box => box.IsEnabled)
            .ConvertAll(box => new Bounds(box.Center - box.Size / 2, box.Center + box.Size / 2));
        var points = model.Draft(0).Where(sheet => !sheet.Name.StartsWith("gun") && sheet.Name != "key")
            .SelectMany(sheet => sheet.Vertices.Select(vertex => Vector3.Transform(vertex.Position, sheet.ToModel))).ToArray();
        // Clamping a point to a box gives the nearest place in it, so the distance is 0 inside.
        // More than 95 of 100 points must lie within 0.1 m of some box, and without boxes this
        // fails.
        Assert.That(points.Count(point => boxes.Exists(box => Vector3.Distance(point, Vector3.Clamp(point, box.Min, box.Max)) < 0.1f)), Is.GreaterThan(points.Length * 0.95f));
        // The other way round, no box may stand out far beyond the whole model. A box that begins
        // at -1.05 where the model begins at -1 adds 0.05 m; one that lies within adds 0.
        foreach (var box in boxes)
            Assert.That(Vector3.Distance(box.Min, Vector3.Max(box.Min, points.Aggregate(Vector3.Min)))
                + Vector3.Distance(box.Max, Vector3.Min(box.Max, points.Aggregate(Vector3.Max))), Is.LessThan(0.1f));
    }

    /// <summary>
    /// The name of a model's first piece must be that of a tank's template, for the test drafts the
    /// template by it.
    /// </summary>
    static IEnumerable<TankModel> Models() => Model.All<TankModel>().Where(model => TankField.Types.Contains(model.Pieces[0].Name));

    static TestCaseData Case(string type, ExplosionObjectType shell, float? speed, params float[] times) => new TestCaseData(type, shell, speed, times).SetArgDisplayNames(type);
}
