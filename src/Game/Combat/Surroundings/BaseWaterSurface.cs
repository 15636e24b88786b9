namespace Game.Combat.Surroundings;

/// <summary>Water. It lies on the object of its triggers, which has the height of the surface, and floats what is loose in it.</summary>
public class BaseWaterSurface : VComponent, ITriggerListener
{
    /// <summary>How much higher the surface is than the object, in metres.</summary>
    public float YOffset { get; set; }

    /// <summary>The height of the surface in the world.</summary>
    public float WaterY => Object.Position.Y + YOffset;

    /// <summary>What has got into this water, in the order in which it came.</summary>
    public List<FloatObject> floatObjects { get; } = [];

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (FloaterOf(other) is not { } floater)
            return;
        floater.InitWithWaterY(this);
        if (!floater.IsMyCollider(other))
            return;
        if (floater.IsEnabled)
            floater.SetInWater(true);
        if (!floatObjects.Contains(floater))
            floatObjects.Add(floater);
    }

    void ITriggerListener.OnTriggerExit(Collider other)
    {
        if (FloaterOf(other) is not { } floater || !floater.IsMyCollider(other))
            return;
        floater.SetInWater(false);
        floatObjects.Remove(floater);
    }

    /// <summary>Nobody tells the water of what is destroyed or switched off in it.</summary>
    protected override void OnFixedUpdate()
    {
        for (var i = floatObjects.Count - 1; i >= 0; i--)
            if (floatObjects[i].Alive() is not { } floater)
                floatObjects.RemoveAt(i);
            else if (!floater.Colliders.Exists(static collider => collider.IsActive))
                floater.ResetFloatObject();
    }

    /// <summary>Tanks wade, and what is fired splashes: they float only if they have brought a <see cref="FloatObject"/>.</summary>
    static FloatObject? FloaterOf(Collider other) => other.Body is not { } body ? null : body.Object.Find<FloatObject>()
        ?? (body is { IsKinematic: false, IsProjectile: false } && body.Object.Find<BaseTankBody>() == null ? body.Object.Add(new FloatObject()) : null);
}
