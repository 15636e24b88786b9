namespace Game.Framework.Motion;

/// <summary>Takes its object somewhere in a given time, setting out and arriving gently. It goes by the game's time, after all updates.</summary>
public abstract class Glide : VComponent
{
    double startTime;
    float timeDuration;

    protected bool IsMoving { get; private set; }

    /// <summary>How much of the way is done now, from 0 to 1.</summary>
    protected float Share => Part is < 1 and var part ? Ease.Smooth(part) : 1;

    float Part => (float)((Time.Now - startTime) / timeDuration);

    /// <summary>Puts the object where it belongs after a share of the way.</summary>
    protected abstract void Place(float share);

    protected virtual void OnArrived() { }

    /// <summary>In the past no frame has moved it yet: it is where it has got to until then, before it sets out anew.</summary>
    protected void CatchUp()
    {
        if (IsMoving && Time.Late > 0)
            Place(Share);
    }

    protected void SetOut(float duration) => (startTime, timeDuration, IsMoving) = (Time.Now, duration, true);

    protected override void OnLateUpdate()
    {
        if (!IsMoving)
            return;
        IsMoving = Part <= 1;
        Place(Share);
        if (!IsMoving)
            OnArrived();
    }
}
