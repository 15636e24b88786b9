/*
 * Builds the dropped bomb and hands its shell, its fuse and a new sound source to the component
 * that makes them glow, swell and tick.
 */
using Game.Combat.Bombs;

namespace Game.Tanks.T101;

[Resource("1ExplosionObjects/0CommonType/ApocalypticSelfDestructBomb")]
sealed class SelfDestructBombTemplate : Template
{
    protected override SceneObject Build(string name) =>
        BombTemplates.Build(name, radius: 0.5f, belly: new(0xE5482F, 0.4f), model => new T101ApocalypticSelfDestructBomb
        {
            bombShellRenderer = model.Get<ModelView>(),
            bombStickRenderer = model.Part("fuse").Get<ModelView>(),
            bombTimerSound = model.Add(new SoundSource()),
        });
}
