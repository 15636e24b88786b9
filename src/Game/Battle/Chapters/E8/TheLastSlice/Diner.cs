using Game.Ai;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Combat;
using Game.Combat.RunningGear;
using Game.Tanks.Kit;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// A king at the table. Nobody disturbs his meal. Who is hit looks for whoever did it, and blames the king beside whom the player stands; if there is none, the player himself.
/// </summary>
sealed class Diner : VComponent
{
    /// <summary>Metres from a king at which the player hides behind him, seconds for which two quarrel, and how many times as much each hit does then.</summary>
    const float Beside = 8, Quarrel = 14, Weakness = 2.5f;

    /// <summary>How far he turns from whoever looks down on the table to the king next to him, of whom he thinks ill: 1 is halfway.</summary>
    const float Distrust = 0.35f;

    /// <summary>The team of all who sit at the table.</summary>
    const int Guests = 1;

    NetTankBody tank = null!;
    BTTankController driver = null!;
    BaseLifeObject? neighbour;
    IDisposable? meal;

    /// <summary>A side of its own, as long as it is angry.</summary>
    public required int Team { get; init; }

    /// <summary>Who sits above the turret. Wherever it drives, one sees his face.</summary>
    public SceneObject Rider { get; private set; } = null!;

    protected override void OnStart()
    {
        (tank, driver) = (Object.Get<NetTankBody>(), Object.Get<BTTankController>());
        meal = driver.Hold();
        tank.onSerGetDamageFromSource += OnHit;
        var hull = Object.FindBelow<DamperBody>()!.Object;
        Rider = hull.Add(new SceneObject("king", at: hull.PointToLocal(Object.Part("turret").Position) + new Vector3(0, 0.3f, -0.1f)) { new KingModel(Team).Stand() });
        Object.FindBelow<StripPlace>()?.Drop += 3.1f; // it hangs at his feet, and not over his face
    }

    protected override void OnLateUpdate()
    {
        if (neighbour is not { hp: > 0 })
            neighbour = NearestTo(Object.Position);
        if (neighbour == null)
            MissionMode.EndTask(); // the last one has nobody to quarrel with
        var aside = neighbour == null ? default : Distrust * (neighbour.Object.Position - Object.Position).Normalised();
        Rider.LocalRotation = Space.Look(Rider.Parent!.DirectionToLocal(aside - Vector3.UnitZ) with { Y = 0 });
    }

    protected override void OnDestroy() => tank?.onSerGetDamageFromSource -= OnHit;

    void OnHit(SceneObject? source)
    {
        if (!BaseCampObject.IsByPlayer(source))
            return;
        var blamed = NearestTo(source.Position);
        Rise();
        if (blamed == null || Vector3.Distance(blamed.Object.Position, source.Position) >= Beside || tank.teamID != Guests)
            return;
        Notice.Over(tank);
        var other = blamed.Object.Get<Diner>();
        Fight(other);
        other.Fight(this);
    }

    /// <summary>The other king who is nearest to a place.</summary>
    BaseLifeObject? NearestTo(Vector3 place) =>
        GameOverDetector.Instance!.Enemies.Where(king => king != tank && king.hp > 0).MinBy(king => Vector3.Distance(king.Object.Position, place));

    void Rise()
    {
        if (meal == null)
            return;
        meal.Dispose();
        meal = null;
        driver.Rouse();
    }

    /// <summary>He has eyes for nobody else.</summary>
    void Fight(Diner rival)
    {
        Rise();
        if (tank.teamID != Guests)
            return;
        (tank.teamID, driver.target, driver.Rival, driver.receiveDamage) = (Team, null, rival.tank, false);
        driver.LookAt(rival.Object.Position);
        tank.Injure(Weakness, Quarrel);
        After(Quarrel, () => (tank.teamID, driver.target, driver.Rival) = (Guests, null, null));
    }
}
