namespace Game.Devices.Belts;

/// <summary>A belt that leads ahead, round a corner if another one leads into its side.</summary>
[Resource("Devices/Belt")]
class Belt : Template
{
    protected virtual Model Straight => Model.Of<BeltModel>();
    protected virtual Model Corner => Model.Of<BeltCornerModel>();

    protected override SceneObject Build(string name) => new(name)
    {
        new BoxCollider { Size = new(BeltModel.Size, 0.6f, BeltModel.Size), Center = new(0, 0.3f, 0), IsTrigger = true },
        Lay(ConveyorType.moveRight),
        new BeltCourse { Lay = Lay },
    };

    /// <summary>What one sees and rides of it. A belt leads to its own right; round a corner it comes from there, or goes back there.</summary>
    SceneObject Lay(ConveyorType type)
    {
        var (yaw, round) = type switch { ConveyorType.turnLeft => (0, -1), ConveyorType.turnRight => (90, 1), _ => (-90, 0) };
        var look = (round == 0 ? Straight : Corner).Stand();
        return new("belt", turn: new(0, yaw, 0)) { new Conveyor { conveyorType = type }, look, new RunningSlats { Slats = look.Part("slats"), Round = round } };
    }
}
