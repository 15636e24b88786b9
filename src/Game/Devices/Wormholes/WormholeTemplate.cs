using Game.Devices.Forces;
using Game.Presentation.Audio;

namespace Game.Devices.Wormholes;

/// <summary>A drain that sucks at whoever comes near. Who derives from it has other holes.</summary>
[Resource("Devices/Wormhole")]
class WormholeTemplate : Template
{
    /// <summary>What is seen of it, but for the water that turns in it.</summary>
    protected virtual Model Hole => Model.Of<DrainModel>();

    /// <summary>Metres per second, and the most of a tank's own speed: whoever drives away gets away.</summary>
    const float Pull = 2, Share = 0.5f;

    /// <summary>How near its middle a tank falls in, in metres.</summary>
    const float Mouth = 0.9f;

    protected sealed override SceneObject Build(string name)
    {
        var foam = Model.Of<SwirlModel>().Stand();
        return new(name)
        {
            new NetObject(),
            new BoxCollider { Size = new(Mouth, 1, Mouth), Center = new(0, 0.5f, 0), IsTrigger = true },
            Hole.Stand(),
            new("water") { new Spinner { rotateSpeed = -40 }, Model.Of<SwirlModel>().Stand() },
            new("swirl", at: new(0, 0.05f, 0)) { foam, new WormHoleFX { Look = foam.FindBelow<ModelView>()!, rotateSpeed = -260 }.As(out var swirl) },
            new ConveyorCenter { radius = 1.5f, offsetSpeed = Pull, Share = Share, onlyForEnemy = false, onlyForSmall = true },
            new SoundSource { Sound = BattlefieldSounds.Portal, PlaysAtOnce = true, Volume = 0.25f },
            new NetWormhole { Swirl = swirl, enterSound = BattlefieldSounds.Gurgle },
        };
    }
}
