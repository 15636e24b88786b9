/*
 * Puts the tunnel together from two solid walls, a collider above the hole and a trigger inside
 * it. When a tank enters or leaves the trigger, Lid hides or shows the roof piece of the model,
 * but only for the local player's tank.
 */
using Game.Battlefield.Props;
using Game.Combat;
using Game.Devices.Detectors;

namespace Game.Battlefield.Railways;

/// <summary>Rails lead through it, along its forward. One sees into it while the player is inside.</summary>
[Resource("Props/Tunnel")]
sealed class Tunnel : Template
{
    /// <summary>
    /// With a width of 5.6 and 3.4 inside, each wall is 1.1 thick and its middle 2.25 from the
    /// rails, so it fills 1.7 to 2.8.
    /// </summary>
    const float Side = (TunnelModel.Width - TunnelModel.Inside) / 2, Aside = (TunnelModel.Inside + Side) / 2;

    protected override SceneObject Build(string name)
    {
        // Made first because Lid needs its roof; the name "roof" must match the piece in
        // TunnelModel.
        var look = Model.Of<TunnelModel>().Stand();
        return new(name)
        {
            new("left wall", at: new(-Aside, 0, 0)) { new Obstacle { Size = new(Side, TunnelModel.Height, TunnelModel.Length) } },
            new("right wall", at: new(Aside, 0, 0)) { new Obstacle { Size = new(Side, TunnelModel.Height, TunnelModel.Length) } },
            new BoxCollider { Center = new(0, (TunnelModel.Clear + TunnelModel.Height) / 2, 0), Size = new(TunnelModel.Inside, TunnelModel.Height - TunnelModel.Clear, TunnelModel.Length) },
            new("inside", layer: Layer.IgnoreRays) { new BoxCollider { Center = new(0, 1, 0), Size = new(TunnelModel.Inside, 2, TunnelModel.Length), IsTrigger = true }, new Lid { Roof = look.Part("roof") } },
            look,
        };
    }

    sealed class Lid : TankEnterDetector
    {
        public required SceneObject Roof { get; init; }

        protected override void OnTankEnter(BaseTankBody tank) => Lift(tank, isOff: true);
        protected override void OnTankExit(BaseTankBody tank) => Lift(tank, isOff: false);

        void Lift(BaseTankBody tank, bool isOff)
        {
            // Other tanks drive through without changing what the player sees.
            if (tank == BaseCampObject.localCampObject)
                Roof.SetActive(!isOff);
        }
    }
}
