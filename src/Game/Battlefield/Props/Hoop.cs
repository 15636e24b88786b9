/*
 * Puts together a basketball hoop from HoopModel's measures, so that what is drawn and what is
 * touched agree. Four thin obstacles stand at the feet, which leaves the space between them open,
 * and a bouncing box backs the ring. Below the ring hang a trigger and the net.
 */
using Game.Devices.Hoops;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>A ring with a net, on legs: shells fly through it, balls fall into it, and tanks go round it. It looks ahead.</summary>
[Resource("Devices/Hoop")]
sealed class Hoop : Template
{
    /// <summary>
    /// The trigger reaches from 1.75 m down to 0.45 m and is 1.06 m wide, inside the ring's 1.32 m.
    /// The net has to come before BasketHoop, which is handed it.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<HoopModel>().Stand(),
        HoopModel.Feet.Select(static foot => new SceneObject("foot", at: foot) { new Obstacle { Size = new(0.12f, HoopModel.Height, 0.12f) } }),
        new("board", at: HoopModel.Board) { new BoxCollider { Size = HoopModel.BoardSize, Bounciness = 0.5f } },
        new("ring", at: new(0, HoopModel.Height, 0), layer: Layer.IgnoreRays)
        {
            new BoxCollider { Center = new(0, -HoopModel.Depth / 2, 0), Size = new(HoopModel.Radius * 1.6f, HoopModel.Depth, HoopModel.Radius * 1.6f), IsTrigger = true },
            new BasketNet
            {
                netTopRadius = HoopModel.Radius, netBottomRadius = HoopModel.Radius * 0.62f, netHeight = HoopModel.Depth, netFlareSharpness = 2,
                netRings = 5, netSegments = 12,
            }.As(out var net),
            new BasketHoop { netTopRadius = HoopModel.Radius, Net = net, scoreClip = BattlefieldSounds.Basket, swishClip = BattlefieldSounds.Net },
        },
    };
}
