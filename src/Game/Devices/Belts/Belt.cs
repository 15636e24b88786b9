namespace Game.Devices.Belts;

/// <summary>A belt that leads ahead, round a corner if another one leads into its side.</summary>
[Resource("Devices/Belt")]
sealed class Belt : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new BoxCollider { Size = new(BeltModel.Size, 0.6f, BeltModel.Size), Center = new(0, 0.3f, 0), IsTrigger = true },
        new Course(),
    };

    /// <summary>Finds out where it leads, and moves its slats by the clock that all belts share.</summary>
    sealed class Course : Component, ITriggerListener
    {
        Conveyor belt = null!;
        SceneObject slats = null!;

        protected override void OnStart()
        {
            var way = Object.Forward;
            var others = Scene.FindAll<Course>();
            bool LeadsHere(Vector3 from) => others.Any(other => Vector3.Distance(other.Object.Position + other.Object.Forward * BeltModel.Size, Object.Position) < 0.5f
                && Vector3.Dot(other.Object.Forward, from) > 0.9f);
            var type = LeadsHere(way) ? ConveyorType.moveRight : LeadsHere(Object.Right) ? ConveyorType.turnLeft : LeadsHere(-Object.Right) ? ConveyorType.turnRight
                : ConveyorType.moveRight;
            // A belt leads to its own right; round a corner it comes from there, or goes back there.
            var yaw = type switch { ConveyorType.turnLeft => 0, ConveyorType.turnRight => 90, _ => -90 };
            var part = new SceneObject("belt", turn: new(0, yaw, 0)) { new Conveyor { conveyorType = type }.As(out belt) };
            var look = (type == ConveyorType.moveRight ? Model.Of<BeltModel>() : Model.Of<BeltCornerModel>()).Stand();
            slats = look.Part("slats");
            part.Add(look);
            Object.Add(part);
        }

        protected override void OnUpdate()
        {
            var share = (float)(Time.Now * Conveyor.conveyor_speed / BeltModel.Pitch % 1) - 0.5f;
            if (belt.conveyorType == ConveyorType.moveRight)
                slats.LocalPosition = slats.LocalPosition with { X = share * BeltModel.Pitch };
            else
                slats.LocalRotation = Space.Turn(0, (belt.conveyorType == ConveyorType.turnLeft ? -1 : 1) * share * BeltCornerModel.SlatAngle);
        }

        void ITriggerListener.OnTriggerStay(Collider other) => (belt as ITriggerListener)?.OnTriggerStay(other);
    }
}
