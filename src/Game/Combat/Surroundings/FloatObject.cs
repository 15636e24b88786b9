namespace Game.Combat.Surroundings;

/// <summary>
/// Lets the body of its object float: water lifts what is under it, slows it down and keeps it upright. <see cref="BaseWaterSurface"/> adds it to loose
/// things that get into water.
/// </summary>
public sealed partial class FloatObject : VComponent, IReuse
{
    const float inWaterDrag = 4, inWaterAngularDrag = 2;

    /// <summary>From this share on, all of it is under water.</summary>
    const float Nearly = 0.99f;

    /// <summary>How hard water turns it upright.</summary>
    const float Righting = 10;

    /// <summary>Seconds in which whatever lies in water has been there from the start, and does not splash.</summary>
    const float SceneStart = 0.05f;

    int inWaterCount;
    bool inited, alreadyInWaterAtStart, hasNotCallSetInWater = true;
    float boxVolume, originRigidBodyDrag, originRigidBodyAngularDrag;
    BaseWaterSurface? cachedWaterSurface;
    ConstantForce? waterConstantForce;
    IWaterFloatObject? fo;

    /// <summary>The height of the water around it.</summary>
    public float waterY { get; set; }

    /// <summary>How dense it is; water has 1. As its mass and its size say, unless set: tanks weigh what they need to shove each other.</summary>
    public float? Density { get; set; }

    /// <summary>Its solid colliders.</summary>
    public List<Collider> Colliders { get; } = [];

    public bool inWater => inWaterCount > 0;

    /// <summary>How much of it is under water, from 0 to 1. It keeps the last value when it leaves the water.</summary>
    public float InWaterPercent { get; private set; }

    Body rBody => field ??= Object.Get<Body>();

    bool IsBall => Colliders is [SphereCollider];

    public bool IsMyCollider(Collider collider) => Colliders.Contains(collider);

    /// <summary>It touches this water: from now on it floats there.</summary>
    public void InitWithWaterY(BaseWaterSurface surface)
    {
        if (inited && cachedWaterSurface == surface)
            return;
        (inited, cachedWaterSurface, waterY) = (true, surface, surface.WaterY);
        fo = Object.Find<IWaterFloatObject>() is var heard and not BaseTankBody ? heard : null; // a tank notices by itself
        Colliders.Clear();
        Object.FindAllBelow(inactive: true, into: Colliders);
        Colliders.RemoveAll(static collider => collider.IsTrigger);
        boxVolume = DensitySetter.GetObjectVolume(this);
        if (!inWater)
            (originRigidBodyDrag, originRigidBodyAngularDrag) = (rBody.Drag, rBody.AngularDrag);
        alreadyInWaterAtStart |= Time.SinceSceneLoad < SceneStart;
        waterConstantForce ??= Object.Add(new ConstantForce { IsEnabled = false });
    }

    /// <summary>One of its colliders has got into the water, or out of it.</summary>
    public void SetInWater(bool inTheWater)
    {
        if (inTheWater)
        {
            rBody.HasGravity = true;
            if (++inWaterCount == 1)
                Enter();
        }
        else if (inWaterCount > 0 && --inWaterCount == 0)
            Leave();
    }

    /// <summary>Takes the water off it, and lets it rest.</summary>
    public void ResetFloatObject()
    {
        SetReuse(); // whatever is switched on again gets into the water anew
        (rBody.Drag, rBody.AngularDrag) = (originRigidBodyDrag, originRigidBodyAngularDrag);
        rBody.Sleep();
        waterConstantForce?.IsEnabled = false;
    }

    /// <summary>Makes it as if it had never been in water.</summary>
    public void ReInitFloatObject()
    {
        if (inited)
            ResetFloatObject();
        (inited, cachedWaterSurface, alreadyInWaterAtStart, hasNotCallSetInWater) = (false, null, false, true);
    }

    public void SetReuse() => inWaterCount = 0;

    protected override void OnFixedUpdate()
    {
        if (!inWater)
            return;
        UpdatePercent();
        var lift = 1 / (1 - rBody.Drag * Time.Step); // drag takes its share of every push, but not of gravity
        var weight = Density is { } density ? rBody.Mass / (density * boxVolume) : 1; // of a cubic metre of water, as this body would have it
        waterConstantForce!.Force = -World.Gravity * (boxVolume * weight * InWaterPercent * lift);
        waterConstantForce.Torque = InWaterPercent < Nearly && !IsBall ? Vector3.Cross(Object.Up, Vector3.UnitY) * (Righting * weight) : default;
    }

    protected override void OnDestroy()
    {
        if (waterConstantForce != null)
            Object.Remove(waterConstantForce);
    }

    void Enter()
    {
        waterConstantForce!.IsEnabled = true;
        fo?.OnGetInWater();
        var own = Object.Find<IWaterSetting>();
        (rBody.Drag, rBody.AngularDrag) = (own?.InWaterDrag ?? inWaterDrag, own?.InWaterAngularDrag ?? inWaterAngularDrag);
        if (alreadyInWaterAtStart && hasNotCallSetInWater)
        {
            UpdatePercent();
            hasNotCallSetInWater = false;
            return;
        }
        Splash();
        Foam(bigFoam: true);
    }

    void Leave()
    {
        waterConstantForce!.IsEnabled = false;
        fo?.OnGetOutWater();
        (rBody.Drag, rBody.AngularDrag) = (originRigidBodyDrag, originRigidBodyAngularDrag);
        Foam(bigFoam: false);
    }
}
