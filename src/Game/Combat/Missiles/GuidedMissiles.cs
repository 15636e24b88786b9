namespace Game.Combat.Missiles;

/// <summary>All guided missiles.</summary>
[Resource("1ExplosionObjects/4GuidedMissileType")]
sealed class GuidedMissiles : TemplateTable<MissileTemplates.Making>
{
    protected override IReadOnlyDictionary<string, MissileTemplates.Making> Rows { get; } = new Dictionary<string, MissileTemplates.Making>
    {
        [nameof(GuidedMissileType.SGM)] = Homing(),
        [nameof(GuidedMissileType.HE_GM)] = Homing(),
        [nameof(GuidedMissileType.AP_GM)] = Homing(),
        [nameof(GuidedMissileType.RC_S_GM)] = Homing(RCMissileControllerType.OnlySelf),
        [nameof(GuidedMissileType.RC_HE_GM)] = Homing(RCMissileControllerType.OnlySelf),
        [nameof(GuidedMissileType.RC_AP_GM)] = Homing(RCMissileControllerType.OnlySelf),
        [nameof(GuidedMissileType.HE_AIR_GM)] = Homing(isAirBomb: true),
        [nameof(GuidedMissileType.MOYU_GM)] = Homing(),
        [nameof(GuidedMissileType.NANO_GM)] = Homing(),
        [nameof(GuidedMissileType.AGILE_GM)] = (body, collider, render) => new AgileHomingMissile { rigidBody = body, colider = collider, render = render, agileFactor = 0.8f },
    };

    protected override SceneObject Build(string name, MissileTemplates.Making row) => MissileTemplates.Build(name, row);

    static MissileTemplates.Making Homing(RCMissileControllerType by = default, bool isAirBomb = false) => (body, collider, render) =>
        new HomingMissile { rigidBody = body, colider = collider, render = render, rcControllable = by, isAirBomb = isAirBomb };
}
