/*
 * Makes a scene for each explosion type whose weapon type is a ballistic or guided missile, under
 * that type's own name. Build hands the type to a launcher at x = -9 with a target at x = 7, so
 * the flight goes along +x across the camera's view.
 */
using Game.DevTools.Bouts;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>Each missile on its way from the left to the right: "Gallery/Missile/CLUSTER_BM".</summary>
[Resource("Gallery/Missile")]
sealed class MissileFlights : TemplateTable<ExplosionObjectType>
{
    /// <summary>
    /// An initializer, not a getter, so the enum is filtered once for each table object.
    /// </summary>
    protected override IReadOnlyDictionary<string, ExplosionObjectType> Rows { get; } = TankEnumTool.AllExploObjectTypes
        .Where(type => type.ToWeaponType() is WeaponType.BallisticMissileType or WeaponType.GuidedMissileType).ToDictionary(type => type.ToString());

    protected override SceneObject Build(string name, ExplosionObjectType row) => new(name)
    {
        new("camera", at: new(0, 17.5f, -7.6f), turn: new(65, 0, 0)) { new Camera { FieldOfView = 40 } },
        new EffectStock(),
        Ring.Battle(),
        Block.Lawn(),
        new("launcher", at: new(-9, 0.7f, 0), turn: new(0, 90, 0)) { new MissileLauncher { Type = row, Target = new(7, 0.5f, 0) } },
    };
}
