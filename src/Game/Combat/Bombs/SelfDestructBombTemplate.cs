/*
 * Ties a resource path to a bomb of 0.5 metres radius, assembled by BombTemplates.
 */
namespace Game.Combat.Bombs;

[Resource("1ExplosionObjects/0CommonType/ApocalypticSelfDestructBomb")]
sealed class SelfDestructBombTemplate : Template
{
    protected override SceneObject Build(string name) => BombTemplates.Build(name, new(), radius: 0.5f, belly: new(0xE5482F, 0.4f));
}
