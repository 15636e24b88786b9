namespace Game.Tanks.T34;

/// <summary>A snorkel: as long as its end is above the water, the tank can drive below.</summary>
public sealed class T34_X4 : BaseT34Cpnt
{
    /// <summary>What is left of its speed while it is up.</summary>
    const float Slow = 0.8f;

    bool stateOpen, breathes;

    /// <summary>The tube, which stays upright, and its end.</summary>
    public required SceneObject tubeRoot { get; init; }
    public required SceneObject tubeCapTrans { get; init; }

    /// <summary>Gurgles while the tank is under water.</summary>
    public required SoundSource inWaterSound { get; init; }

    public override bool CanWalkInWater => stateOpen && myTank is { } tank && tubeCapTrans.Position.Y > (tank.WaterLevel ?? float.MinValue);

    public override IEnumerator<Wait> Use(ModuleDeed deed, int level)
    {
        Folding.Play(deed.isOpen);
        Change(deed.isOpen);
        yield break;
    }

    public override void Stand(bool isOpen)
    {
        Folding.Set(isOpen);
        Change(isOpen);
    }

    public override void ResetAnimationFX()
    {
        base.ResetAnimationFX();
        Change(false);
    }

    protected override void OnLateUpdate()
    {
        if (myTank is not { } tank)
            return;
        if (breathes != CanWalkInWater)
            LookWhetherItDrowns(tank);
        if (!stateOpen)
            return;
        tubeRoot.Rotation = Space.Look(Object.Forward with { Y = 0 });
        if (tank.totallyInWater == inWaterSound.IsPlaying)
            return;
        if (tank.totallyInWater)
            inWaterSound.Play();
        else
            inWaterSound.Stop();
    }

    /// <summary>A tank under water bubbles as it has gone down. The snorkel has come up since, or is gone.</summary>
    void LookWhetherItDrowns(T34Tank tank)
    {
        breathes = !breathes;
        if (tank.totallyInWater)
            tank.OnFloatOutWater(); // in the next frame it is under water again
    }

    void Change(bool isOpen)
    {
        (stateOpen, CpntSpeedMulti) = (isOpen, isOpen ? Slow : 1);
        if (!isOpen)
        {
            tubeRoot.LocalRotation = Quaternion.Identity;
            inWaterSound.Stop();
        }
        myTank?.UpdateT34Speed();
    }
}
