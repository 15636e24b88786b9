using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Missiles;
using Game.DevTools.Gallery.Exhibits;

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

    static readonly BattleMap Across = new("............\n............\n............\n...BBBBBB...\n............\n............\n............\n............\n............");
    static readonly BattleMap Along = new("............\n............\n............\n.......B....\n.......B....\n.......B....\n............\n............\n............");

    protected override IReadOnlyDictionary<string, Hunt> Rows => new Dictionary<string, Hunt>
    {
        ["T2"] = new(new(0, 0, 3), new(4, 0, 4.5f), Skirmish.Meadow, Way: Vector2.UnitX),
        ["T3"] = new(new(0.5f, 0, 6), new(8.5f, 0, 6.9f), Along, Shot: new(0.85f, 0.86f, 6)),
        ["T4"] = new(new(0, 0, 6.5f), new(1, 0, 6.5f), Across, Way: -Vector2.UnitX),
        ["T1500"] = new(new(0, 0, 3), new(1.2f, 0, 3.4f), Skirmish.Meadow),
        ["T60"] = new(new(0, 0, 3), new(0.3f, 0, 3.2f), Skirmish.Meadow),
        ["T70"] = new(new(1, 0, 3), new(1, 0, 3), Skirmish.Meadow),
        ["T40"] = new(new(5, 0.6f, 3), new(5, 0, 3), Skirmish.Meadow, Shot: new(-1, 0.7f, 13)) { ShotTime = 1, SkillTime = 2.2f },
    };

    protected override SceneObject Build(string name, Hunt hunt)
    {
        var tank = Skirmish.Tank(Enum.Parse<TankType>(name), team: 1, at: new(0, 0, -5));
        tank.Add(new Hunter { Hunt = hunt });
        return new(name)
        {
            Skirmish.On(hunt.Map, new RCMissileTriggerManager()),
            new("camera", at: new(1, 17, -8), turn: new(62, 0, 0)) { new Camera { Miniature = 0.2f } },
            tank,
            Skirmish.Tank(TankType.E1, team: 2, hunt.Enemy, turn: 200),
        };
    }

    sealed class Hunter : Component
    {
        public required Hunt Hunt { get; init; }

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
