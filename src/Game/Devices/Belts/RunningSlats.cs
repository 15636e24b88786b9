namespace Game.Devices.Belts;

/// <summary>Moves the slats of a belt by the clock that all belts share.</summary>
sealed class RunningSlats : Component
{
    public required SceneObject Slats { get; init; }

    /// <summary>Which way they go round a corner: 1 to the right, -1 to the left; 0 straight on.</summary>
    public int Round { get; init; }

    protected override void OnUpdate()
    {
        var share = (float)(Time.Now * Conveyor.conveyor_speed / BeltModel.Pitch % 1) - 0.5f;
        if (Round == 0)
            Slats.LocalPosition = Slats.LocalPosition with { X = share * BeltModel.Pitch };
        else
            Slats.LocalRotation = Space.Turn(0, Round * share * BeltCornerModel.SlatAngle);
    }
}
