namespace Game.Devices.Forces;

/// <summary>A motor that runs as long as somebody asks for it in every frame, such as light that falls on it.</summary>
public sealed class ElectricObjectController : Component
{
    bool forceActioned, forceZ, forceZBack;

    public required ConstantForce constForce { get; init; }

    /// <summary>How it pushes ahead, as the object sees it.</summary>
    public Vector3 force { get; init; }

    /// <summary>How it turns meanwhile.</summary>
    public Vector3 torque { get; init; }

    /// <summary>Ahead, in this frame.</summary>
    public void AddForceZ() => (forceZ, forceActioned) = (true, false);

    /// <summary>Back, in this frame.</summary>
    public void AddForceZBack() => (forceZBack, forceActioned) = (true, false);

    protected override void OnFixedUpdate()
    {
        var way = (forceZ ? 1 : 0) - (forceZBack ? 1 : 0);
        (constForce.RelativeForce, constForce.RelativeTorque) = (force * way, torque * way);
        forceActioned |= forceZ || forceZBack;
    }

    /// <summary>A push lasts until a step has felt it.</summary>
    protected override void OnLateUpdate()
    {
        if (forceActioned)
            (forceActioned, forceZ, forceZBack) = (false, false, false);
    }
}
