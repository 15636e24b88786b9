using Game.Combat;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>
/// The Puppeteer at work: one second after the scene it throws its puppet at the nearer of two enemies. Then it drives in a curve and fires, and he does so too, at
/// his friend. "Gallery/Puppets/E5 near" shows from nearby how an E5 dances.
/// </summary>
[Resource("Gallery/Puppets")]
sealed class PuppetGallery : TemplateTable<(TankType Victim, bool IsNear)>
{
    protected override IReadOnlyDictionary<string, (TankType Victim, bool IsNear)> Rows =>
        (from tank in Enum.GetValues<TankType>()
         where Template.Has($"0Tanks/{tank}")
         from isNear in new[] { false, true }
         select (tank, isNear)).ToDictionary(row => $"{row.tank}{(row.isNear ? " near" : "")}");

    protected override SceneObject Build(string name, (TankType Victim, bool IsNear) row)
    {
        var master = Skirmish.Tank(TankType.PuppetTank, at: new(-4, 0, -2), turn: 20, team: 1);
        master.Add(new Player());
        return new(name)
        {
            Skirmish.On(Skirmish.Meadow),
            row.IsNear ? new("camera", at: new(-1.5f, 6, -7.5f), turn: new(37, 4, 0)) { new Camera { FieldOfView = 46 } }
                : Skirmish.View(),
            master,
            Skirmish.Tank(row.Victim, at: new(0.6f, 0, 0.6f), turn: 200, team: 2),
            Skirmish.Tank(TankType.E2, at: new(5.6f, 0, 0.8f), turn: 250, team: 2),
        };
    }

    sealed class Player : Component
    {
        protected override void OnCreate() => BaseCampObject.localCampObject = Object.Get<NetTankBody>();

        protected override void OnStart() => Run(Act());

        IEnumerator<Wait> Act()
        {
            var tank = Object.Get<NetTankBody>();
            yield return Wait.Seconds(1);
            var point = Camera.Main!.ToScreen(new(0.6f, 0, 0.6f));
            tank.SkillAt(0)!.Use(new(point.X, point.Y));
            yield return Wait.Seconds(2);
            for (var start = Time.Now; tank.turret is { } turret;)
            {
                var (sin, cos) = MathF.SinCos((float)(Time.Now - start) * 1.5f);
                tank.ApplyMoveTowards(new(sin, cos), 0.7f);
                turret.LookAt(Object.Position + new Vector3(9, 0.7f, 0));
                if (turret.CanFireAndFinishedCD())
                    turret.RequestFireAt(Object.Position + new Vector3(9, 0.7f, 0));
                yield return Wait.Frame;
            }
        }
    }
}
