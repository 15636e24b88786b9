/*
 * Ties a resource path to a bomb of 0.34 metres radius, whose behaviour ignores its model.
 */
namespace Game.Combat.Bombs;

[Resource("1ExplosionObjects/0CommonType/UnrealBomb")]
sealed class UnrealBombTemplate : Template
{
    protected override SceneObject Build(string name) => BombTemplates.Build(name, radius: 0.34f, belly: new(0x9A6BE0, 0.4f), static _ => new());
}
