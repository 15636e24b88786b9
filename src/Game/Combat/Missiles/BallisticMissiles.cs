namespace Game.Combat.Missiles;

/// <summary>All ballistic missiles.</summary>
[Resource("1ExplosionObjects/3BallisticMissileType")]
sealed class BallisticMissiles : TemplateTable<MissileTemplates.Making>
{
    static readonly MissileTemplates.Making Plain = (body, collider, render) => new BallisticMissile { rigidBody = body, colider = collider, render = render };

    protected override IReadOnlyDictionary<string, MissileTemplates.Making> Rows { get; } = new Dictionary<string, MissileTemplates.Making>
    {
        [nameof(BallisticMissileType.SBM)] = Plain,
        [nameof(BallisticMissileType.HE_BM)] = Plain,
        [nameof(BallisticMissileType.AP_BM)] = Plain,
        [nameof(BallisticMissileType.HIGH_BM)] = (body, collider, render) =>
            new BallisticMissile { rigidBody = body, colider = collider, render = render, relatieveFlyHeight = 14, speed = 18 },
    };

    protected override SceneObject Build(string name, MissileTemplates.Making row) => MissileTemplates.Build(name, row);
}
