namespace Game.Devices.Belts;

/// <summary>A belt that lies on a slope of two metres on three, and carries up to its right.</summary>
[Resource("Devices/RisingBelt")]
sealed class RisingBelt : Template
{
    /// <summary>Metres.</summary>
    const float Rise = 2, Reach = 0.6f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<BeltModel>().Stand();
        return new(name, layer: Layer.IgnoreRays)
        {
            new BoxCollider { Size = new(BeltModel.Size, Rise + Reach, BeltModel.Size), Center = new(0, (Rise + Reach) / 2, 0), IsTrigger = true },
            new Conveyor { conveyorType = ConveyorType.moveUp },
            new("slope", at: new(0, Rise / 2, 0), turn: new(0, 0, float.RadiansToDegrees(MathF.Atan(Rise / BeltModel.Size))),
                scale: new(MathF.Sqrt(Rise * Rise + BeltModel.Size * BeltModel.Size) / BeltModel.Size, 1, 1)) { look },
            new RunningSlats { Slats = look.Part("slats") },
        };
    }
}
