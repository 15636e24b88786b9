using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Frames;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Presentation.Effects;

namespace Game.DevTools.Gallery;

/// <summary>
/// How tanks find who feels safe: "Gallery/Hunts/T3" uses its skill one second after the scene, and fires by way of its mirror. The T2 drives round its sting,
/// the T4 below its drone, the T1500 covers somebody with ice cream, the T60 with gum, and the missiles of the T40 turn round.
/// </summary>
[Resource("Gallery/Hunts")]
sealed class HuntGallery : TemplateTable<HuntGallery.Hunt>
{
    /// <param name="Skill">Where the skill goes.</param>
    /// <param name="Enemy">Where the enemy stands.</param>
    /// <param name="Shot">Where the gun fires, if it does.</param>
    /// <param name="Way">How the tank drives from the fourth second on: to the right, and ahead.</param>
    internal sealed record Hunt(Vector3 Skill, Vector3 Enemy, BattleMap Map, Vector3? Shot = null, Vector2 Way = default)
    {
        /// <summary>Seconds after the scene.</summary>
        public float SkillTime { get; init; } = 1;

        /// <inheritdoc cref="SkillTime"/>
        public float ShotTime { get; init; } = 2.5f;
    }

    static readonly BattleMap Meadow = new(string.Join('\n', Enumerable.Repeat("............", 9)));
    static readonly BattleMap Across = new("............\n............\n............\n...BBBBBB...\n............\n............\n............\n............\n............");
    static readonly BattleMap Along = new("............\n............\n............\n.......B....\n.......B....\n.......B....\n............\n............\n............");

    protected override IReadOnlyDictionary<string, Hunt> Rows => new Dictionary<string, Hunt>
    {
        ["T2"] = new(new(0, 0, 3), new(4, 0, 4.5f), Meadow, Way: Vector2.UnitX),
        ["T3"] = new(new(0.5f, 0, 6), new(8.5f, 0, 6.9f), Along, Shot: new(0.85f, 0.86f, 6)),
        ["T4"] = new(new(0, 0, 6.5f), new(1, 0, 6.5f), Across, Way: -Vector2.UnitX),
        ["T1500"] = new(new(0, 0, 3), new(1.2f, 0, 3.4f), Meadow),
        ["T60"] = new(new(0, 0, 3), new(0.3f, 0, 3.2f), Meadow),
        ["T70"] = new(new(1, 0, 3), new(1, 0, 3), Meadow),
        ["T40"] = new(new(5, 0.6f, 3), new(5, 0, 3), Meadow, Shot: new(-1, 0.7f, 13)) { ShotTime = 1, SkillTime = 2.2f },
    };

    protected override SceneObject Build(string name, Hunt hunt)
    {
        var (tank, enemy) = (Template.Draft($"0Tanks/{name}"), Template.Draft("0Tanks/E1"));
        (tank.LocalPosition, enemy.LocalPosition, enemy.LocalRotation) = (new(0, 0, -5), hunt.Enemy, Space.Turn(0, 200));
        tank.Get<NetTankBody>().teamID = 1;
        (enemy.Get<NetTankBody>().teamID, enemy.Get<NetTankBody>().invincible) = (2, false);
        tank.Add(new Hunter { Hunt = hunt });
        return new(name)
        {
            hunt.Map.Build(),
            new("battle") { new NetObject(), new NetFrame(), new NetTankShellManager(), new TimeCDController(), new RCMissileTriggerManager() },
            new FXPoolController(),
            new("camera", at: new(1, 17, -8), turn: new(62, 0, 0)) { new Camera { Miniature = 0.2f } },
            tank,
            enemy,
        };
    }

    sealed class Hunter : Component
    {
        public required Hunt Hunt { get; init; }

        protected override void OnCreate()
        {
            BaseCampObject.localTeamID = 1;
            if (Network.Role == Role.Offline)
                Network.StartServer();
        }

        protected override void OnStart()
        {
            var tank = Object.Get<NetTankBody>();
            After(Hunt.SkillTime, () =>
            {
                var seen = Camera.Main!.ToScreen(Hunt.Skill);
                tank.SkillAt(0)!.Use(new(seen.X, seen.Y));
            });
            if (Hunt.Shot is { } target)
                After(Hunt.ShotTime, () => tank.turret!.RequestFireAt(target));
            if (Hunt.Way != default)
                Run(Drive(tank));
        }

        IEnumerator<Wait> Drive(NetTankBody tank)
        {
            yield return Wait.Seconds(4);
            while (true)
            {
                tank.ApplyMoveTowards(Hunt.Way, 1);
                yield return Wait.Frame;
            }
        }
    }
}
