using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Game.DevTools.Gallery.Exhibits;
using Game.Tanks.ArmadaTank;

namespace Game.DevTools.Gallery;

/// <summary>
/// How turrets are stolen, as battles show it: one second after the scene a blow comes down between four tanks that hardly hold together, and then the thief
/// drives from turret to turret, and fires with what he has. "Gallery/Theft/T50 near" shows it from nearby.
/// </summary>
[Resource("Gallery/Theft")]
sealed class TheftGallery : TemplateTable<(TankType Thief, bool IsNear)>
{
    /// <summary>Where the blow comes down.</summary>
    static readonly Vector3 Middle = new(2.7f, 0, 0.7f);

    static readonly TankType[] Victims = [TankType.E2, TankType.E5, TankType.E1, TankType.T200];

    protected override IReadOnlyDictionary<string, (TankType Thief, bool IsNear)> Rows =>
        (from tank in Enum.GetValues<TankType>()
         where Template.Has($"0Tanks/{tank}") && Template.Draft($"0Tanks/{tank}").Find<TurretThief>() != null
         from isNear in new[] { false, true }
         select (tank, isNear)).ToDictionary(row => $"{row.tank}{(row.isNear ? " near" : "")}");

    protected override SceneObject Build(string name, (TankType Thief, bool IsNear) row) => new(name)
    {
        Skirmish.On(Skirmish.Meadow),
        row.IsNear ? new("camera", at: new(-1, 5.5f, -9), turn: new(30, 8, 0)) { new Camera { FieldOfView = 38 } }
            : Skirmish.View(),
        Victims.Select(static (type, i) => Skirmish.Tank(type, at: new(1.5f + i % 2 * 2.4f, 0, i / 2 * 2.6f - 0.6f), turn: 70 * i, team: 2)),
        Thieve(Skirmish.Tank(row.Thief, at: new(-5, 0, 0), turn: 90, team: 1)),
    };

    static SceneObject Thieve(SceneObject tank)
    {
        tank.Add(new Thief());
        return tank;
    }

    sealed class Thief : Component
    {
        protected override void OnCreate() => BaseCampObject.localCampObject = Object.Get<NetTankBody>();

        protected override void OnStart() => Run(Steal());

        IEnumerator<Wait> Steal()
        {
            yield return Wait.Seconds(1);
            foreach (var life in BaseLifeObject.LifeObjectsPool)
                if (life.teamID == 2)
                    life.hp = 1;
            var tank = Object.Get<NetTankBody>();
            if (Object.Find<GuillotineLaunch>() is { } guillotine)
            {
                var point = Camera.Main!.ToScreen(Middle);
                guillotine.Use(new(point.X, point.Y));
            }
            else
                tank.S2C_SendExploObjectCommand(ExplosionObjectType.ArmadaGuillotineShell,
                    Payload.Of(new ShellCommand(NetFrame.CurrentFrame, Middle + new Vector3(0, 3, 0), new(0, -20, 0))), tank.turret!.shellDamage);
            yield return Wait.Until(static () => FlyOffedTurret.flyOffedTurretList.Count > 0);
            yield return Wait.Seconds(1.4f);
            while (tank.turret is { } turret)
            {
                if (FlyOffedTurret.flyOffedTurretList.Find(one => turret is BaseInstallableTurret roof && roof.HasRoomFor(one.Turret)) is { } next)
                    tank.ApplyMoveTowards((next.Object.Position - tank.Object.Position).XZ_To_Vector2().Normalised(), 1);
                else if (turret.CanFireAndFinishedCD())
                    turret.RequestFireAt(new(4, 0.6f, 6));
                yield return Wait.Frame;
            }
        }
    }
}
