namespace Game.Combat.Cooldowns;

/// <summary>
/// The cooldown of a gun with a magazine: a pause after each shot, and a longer one when the magazine is empty. A drum magazine
/// gets its shots back one by one instead, as soon as one is missing.
/// </summary>
public sealed class MagTimeCD : TimeCD
{
    /// <summary>How many shots are left. Told whenever that changes.</summary>
    public event Action<int>? onShotsNumberChanged;

    /// <summary>How long it takes to load the magazine or, for a drum, one shot; in seconds.</summary>
    public float chargerCDTime { get; set; } = 1;

    /// <summary>What is left of the loading, in seconds.</summary>
    public float chargeTime { get; private set; }

    public int shotNumber { get; private set; } = 1;
    public int maxShotsNumber { get; private set; } = 1;
    public bool isDumMag { get; set; }

    bool IsLoading => isDumMag ? shotNumber < maxShotsNumber : shotNumber == 0;

    /// <summary>Whether the next shot can be fired.</summary>
    public override bool FinishedCD => base.FinishedCD && shotNumber > 0;

    /// <summary>How much of the loading is done, from 0 to 1.</summary>
    public override float CDPercent => shotNumber < maxShotsNumber ? Math.Max(0, 1 - chargeTime / chargerCDTime) : 1;

    /// <summary>How much of the wait for the next shot is over, from 0 to 1.</summary>
    public float Readiness => FinishedCD ? 1 : Math.Clamp(1 - (shotNumber > 0 ? cdTime / totalCDTime : Remaining / chargerCDTime), 0, 1);

    /// <summary>Seconds until the next shot can be fired.</summary>
    public float Remaining => Math.Max(cdTime, shotNumber > 0 ? 0 : chargeTime);

    /// <summary>How many are left once the next shot is fired.</summary>
    public int ShotsAfterNext => shotNumber > 0 ? shotNumber - 1 : isDumMag ? 0 : maxShotsNumber - 1;

    /// <summary>Sets the pause between shots. A gun without a magazine also loads in that time.</summary>
    public override void SetTotalCDTime(float v)
    {
        base.SetTotalCDTime(v);
        if (maxShotsNumber == 1)
            chargerCDTime = v;
    }

    /// <summary>Gives the gun another magazine, a full one.</summary>
    /// <param name="cdTime">See <see cref="chargerCDTime"/>.</param>
    public void SetMagCDTimeAndCount(int maxCount, float cdTime)
    {
        (maxShotsNumber, chargerCDTime) = (maxCount, cdTime);
        SetShots(maxCount);
    }

    /// <summary>A shot is fired.</summary>
    public override void StartCoolDown()
    {
        base.StartCoolDown();
        if (shotNumber <= 0)
            return;
        SetShots(shotNumber - 1);
        if (isDumMag ? chargeTime <= 0 : shotNumber == 0)
            chargeTime = chargerCDTime;
    }

    /// <summary>A shot is fired a moment before the gun is ready. The next one has to wait longer by that, so that nobody gains anything.</summary>
    public void StartCoolDownAhead()
    {
        var (ahead, isEmpty) = (Remaining, shotNumber == 0);
        if (isEmpty)
            Load();
        StartCoolDown();
        cdTime += ahead;
        if (isEmpty && chargeTime > 0)
            chargeTime += ahead;
    }

    /// <summary>Whoever decides has counted, and so many shots are left. What is missing is loaded from now on, unless that has begun.</summary>
    public void Correct(int shots)
    {
        if (shots == shotNumber)
            return;
        SetShots(Math.Clamp(shots, 0, maxShotsNumber));
        chargeTime = !IsLoading ? 0 : chargeTime > 0 ? chargeTime : chargerCDTime;
    }

    /// <summary>Also fills the magazine: the gun can fire at once.</summary>
    public override void FinishCDImmediately()
    {
        chargeTime = 0;
        if (shotNumber < maxShotsNumber)
            SetShots(maxShotsNumber);
        base.FinishCDImmediately();
    }

    public override void UpdateTime(float dt)
    {
        base.UpdateTime(dt);
        if (!IsLoading)
            return;
        chargeTime -= dt;
        if (chargeTime <= 0)
            Load();
    }

    public override void Write(PacketWriter writer)
    {
        base.Write(writer);
        writer.Write(shotNumber);
        writer.Write(chargeTime);
    }

    protected override void ReadState(ref PacketReader reader)
    {
        base.ReadState(ref reader);
        reader.Read(out int shots);
        reader.Read(out float charge);
        chargeTime = charge;
        SetShots(Math.Clamp(shots, 0, maxShotsNumber));
    }

    void Load()
    {
        var shots = isDumMag ? shotNumber + 1 : maxShotsNumber;
        chargeTime = shots < maxShotsNumber ? chargerCDTime : 0;
        SetShots(shots);
    }

    void SetShots(int count)
    {
        shotNumber = count;
        onShotsNumberChanged.Tell(count);
    }
}
