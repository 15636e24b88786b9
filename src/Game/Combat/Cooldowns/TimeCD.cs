namespace Game.Combat.Cooldowns;

/// <summary>
/// The pause that a gun or a skill needs. Ask for <see cref="Enable"/> and <see cref="FinishedCD"/> before you act, and call
/// <see cref="StartCoolDown"/> when you do. Each peer counts for itself; what the server counts decides.
/// </summary>
public class TimeCD : Timed
{
    readonly List<BaseCDBuffer> buffPool = [];
    bool finishedCD = true, updateCD = true;

    /// <summary>A pause has begun (false), or is over (true).</summary>
    public event Action<bool>? onCDFinished;

    /// <summary><see cref="Enable"/> has changed.</summary>
    public event Action<bool>? onEnableStateChange;

    /// <summary>The length of a pause, in seconds. A pause of 0 would never end.</summary>
    public float totalCDTime { get; set; } = 1;

    /// <summary>What is left of the pause, in seconds.</summary>
    public float cdTime { get; protected set; }

    /// <summary>Whether it may be used at all: no buffer is against it. It cools down in any case.</summary>
    public bool Enable
    {
        get
        {
            foreach (var buffer in buffPool)
                if (!buffer.Activate)
                    return false;
            return true;
        }
    }

    /// <summary>Whether the pause is over.</summary>
    public virtual bool FinishedCD => finishedCD;

    /// <summary>How much of the pause is over, from 0 to 1.</summary>
    public virtual float CDPercent => finishedCD ? 1 : Math.Max(0, 1 - cdTime / totalCDTime);

    public virtual void StartCoolDown()
    {
        (finishedCD, updateCD, cdTime) = (false, true, totalCDTime);
        onCDFinished.Tell(false);
    }

    /// <summary>Sets the length of the next pauses.</summary>
    public virtual void SetTotalCDTime(float v) => totalCDTime = v;

    /// <summary>Makes it ready for use.</summary>
    public virtual void FinishCDImmediately()
    {
        (finishedCD, cdTime) = (true, 0);
        onCDFinished.Tell(true);
    }

    /// <summary>Holds it at the beginning of a pause, until that is started or ended.</summary>
    public void ResetAndStop() => (finishedCD, updateCD, cdTime) = (false, false, totalCDTime);

    /// <summary>Forbids it until the answer is disposed of. Others may forbid it too: <c>using var silent = turret.fireCD.Hold();</c></summary>
    public IDisposable Hold()
    {
        var hold = new NegativeCDBuffer();
        AddBuffer(hold);
        return hold;
    }

    public void AddBuffer(BaseCDBuffer b)
    {
        var before = Enable;
        if (!buffPool.Contains(b))
            buffPool.Add(b);
        b.owner = this;
        TellOfChange(before);
    }

    public void RemoveBuffer(BaseCDBuffer b)
    {
        var before = Enable;
        buffPool.Remove(b);
        TellOfChange(before);
    }

    public void RemoveAllBuffer()
    {
        var before = Enable;
        buffPool.Clear();
        TellOfChange(before);
    }

    public override void UpdateTime(float dt)
    {
        for (var i = 0; i < buffPool.Count; i++) // one may take itself off
            buffPool[i].UpdateBuff(dt);
        if (!updateCD || cdTime <= 0)
            return;
        cdTime = Math.Max(0, cdTime - dt);
        if (cdTime > 0)
            return;
        finishedCD = true;
        onCDFinished.Tell(true);
    }

    /// <summary>Writes how far the pause has got.</summary>
    public virtual void Write(PacketWriter writer)
    {
        writer.Write(finishedCD);
        writer.Write(updateCD);
        writer.Write(cdTime);
    }

    /// <summary>Goes on with a pause that was written so many seconds ago.</summary>
    public void Read(ref PacketReader reader, float age)
    {
        ReadState(ref reader);
        if (!FinishedCD)
            onCDFinished.Tell(false);
        for (; age > 0; age -= Time.Step)
            UpdateTime(Math.Min(age, Time.Step));
    }

    protected virtual void ReadState(ref PacketReader reader)
    {
        reader.Read(out finishedCD);
        reader.Read(out updateCD);
        reader.Read(out float left);
        cdTime = left;
    }

    void TellOfChange(bool before)
    {
        if (Enable is var now && now != before)
            onEnableStateChange.Tell(now);
    }
}
