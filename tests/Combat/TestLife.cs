/*
 * Provides a bare target for combat tests, either through Spawn, which also announces it to the
 * network, or as a resource.
 */
using Game.Combat;

namespace Tests.Combat;

/// <summary>Something that can be hit, without wheels or guns.</summary>
sealed class TestLife : BaseLifeObject
{
    /// <summary>
    /// Lower end of the range that ApplyDamageHpLimitRange gives. With 1, for example, the range
    /// starts at 1 instead of 0.
    /// </summary>
    public int Least { get; init; }
    public override (int min, int max) ApplyDamageHpLimitRange => (Least, maxHp);

    /// <summary>Puts one into the battle, without its spawn protection.</summary>
    public static TestLife Spawn(int team = 0, Vector3 at = default, int armor = 0, bool isPlayer = false, int least = 0)
    {
        // Invincibility is switched off before the object enters the scene and the network.
        var life = new TestLife { teamID = team, armor = armor, controledByPlayer = isPlayer, invincible = false, Least = least };
        Scene.Active.Add(new SceneObject("life", at) { new NetObject(), life });
        Network.Spawn(life.Object);
        return life;
    }
}

[Resource("Tests/Game_OL_9")]
sealed class OnlineSceneTemplate : Template
{
    /// <summary>
    /// An empty scene, for tests that need only its name.
    /// </summary>
    protected override SceneObject Build(string name) => new(name);
}

[Resource("Tests/Life")]
sealed class TestLifeTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new TestLife() };
}
