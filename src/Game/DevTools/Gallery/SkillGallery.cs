using Game.Battlefield.Scenery;
using Game.Combat;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>
/// A tank that uses its skill one second after the scene, and again whenever it can: "Gallery/Skill/T1". Take ten pictures a second of it, and look at
/// them. "Gallery/Skill/T1 far" shows it as battles do, driving, and "Gallery/Skill/T1 2" its second skill. "Gallery/Skill/T1 hit" is hit hard before that,
/// and "Gallery/Skill/T80 fires far" uses its skill once, and then its gun at a wall. "Gallery/Skill/T30 foe far" is fired at all the time, and
/// with "near" it points at what is right before it.
/// </summary>
[Resource("Gallery/Skill")]
sealed class SkillGallery : TemplateTable<(TankType Tank, string Act, bool IsFar)>
{
    static readonly BattleMap WithWall = new(string.Join('\n', Enumerable.Range(0, 9).Select(static row => row == 2 ? "....BBBB...." : "............")));

    protected override IReadOnlyDictionary<string, (TankType Tank, string Act, bool IsFar)> Rows =>
        (from tank in Enum.GetValues<TankType>()
         where Template.Has($"0Tanks/{tank}")
         from act in new[] { "", " 2", " hit", " fires", " foe", " 2 foe", " foe near" }
         from isFar in new[] { false, true }
         select (tank, act, isFar)).ToDictionary(row => $"{row.tank}{row.act}{(row.isFar ? " far" : "")}");

    protected override SceneObject Build(string name, (TankType Tank, string Act, bool IsFar) row)
    {
        var (fires, hasFoe) = (row.Act == " fires", row.Act.Contains(" foe"));
        var tank = fires || hasFoe ? Skirmish.Tank(row.Tank, team: 1, at: new(0, 0, -2)) : Skirmish.Tank(row.Tank, team: 1, turn: 215);
        tank.Add(new Eager { Skill = row.Act.StartsWith(" 2") ? 1 : 0, IsHit = row.Act == " hit", Fires = fires, Drives = row.IsFar && !hasFoe, IsNear = row.Act.EndsWith(" near") });
        var scene = new SceneObject(name)
        {
            Skirmish.On(fires ? WithWall : Skirmish.Meadow),
            row.IsFar ? Skirmish.View()
                : new("camera", at: new(0, 3.6f, -6), turn: new(28, 0, 0)) { new Camera { FieldOfView = 34 } },
            tank,
        };
        if (hasFoe)
            scene.Add(Foe(of: tank));
        return scene;
    }

    static SceneObject Foe(SceneObject of)
    {
        var foe = Skirmish.Tank(TankType.E8, team: 2, at: new(1, 0, 5.5f), turn: 190);
        foe.Add(new Angry { Enemy = of.Get<NetTankBody>() });
        return foe;
    }

    /// <summary>Fires at somebody whenever it can.</summary>
    sealed class Angry : Component
    {
        public required NetTankBody Enemy { get; init; }

        protected override void OnUpdate()
        {
            if (Enemy.hp > 0 && Object.Get<NetTankBody>().turret is { } turret && turret.CanFireAndFinishedCD())
                turret.RequestFireAt(Enemy.Center);
        }
    }

    sealed class Eager : Component
    {
        public required int Skill { get; init; }
        public required bool IsHit { get; init; }
        public required bool Fires { get; init; }
        public required bool Drives { get; init; }

        /// <summary>Whether it points at what is right before it.</summary>
        public required bool IsNear { get; init; }

        protected override void OnStart() => Run(Use());

        protected override void OnUpdate()
        {
            if (!Drives || Fires)
                return;
            var (sin, cos) = MathF.SinCos((float)Time.Now * 1.6f);
            Object.Get<NetTankBody>().ApplyMoveTowards(new(sin, cos), 1);
        }

        IEnumerator<Wait> Use()
        {
            yield return Wait.Seconds(1);
            if (IsHit)
                Object.Get<NetTankBody>().SerAPI_ApplyDamage(new() { damage = 10_000 }, null);
            for (var skill = Object.Get<NetTankBody>().SkillAt(Skill); skill != null;)
            {
                skill.Use(Screen.Size * new Vector2(0.5f, IsNear ? 0.48f : 0.7f));
                yield return Wait.Frame;
                while (Fires)
                {
                    Fire();
                    yield return Wait.Frame;
                }
            }
        }

        void Fire()
        {
            if (Object.Get<NetTankBody>().turret is { } turret && turret.CanFireAndFinishedCD())
                turret.RequestFireAt(Object.PointToWorld(new(0, 0.8f, 7)));
        }
    }
}
