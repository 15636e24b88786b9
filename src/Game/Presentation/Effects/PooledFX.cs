namespace Game.Presentation.Effects;

/// <summary>
/// An effect that <see cref="FXPoolController"/> lends out. It follows whom it was given, and goes back by itself when all is over or he is gone.
/// </summary>
public class PooledFX : BaseFX
{
    bool holderSetted, autoRecycle;
    Component? fxHolder;
    IFXTrans? fxRoot;

    /// <summary>How many times as large as usual. It goes back with 1.</summary>
    public float Size
    {
        get;
        set
        {
            if (field != value)
                Object.LocalScale *= value / field;
            field = value;
        }
    } = 1;

    /// <param name="ifAutoRecycle">Whether it goes back once nothing of it plays any more; else after <see cref="StopFX"/>.</param>
    /// <param name="holder">Whom it follows, if anybody.</param>
    public void PlayPooledFX(bool ifAutoRecycle, Component? holder = null)
    {
        autoRecycle = ifAutoRecycle;
        if (holder != null)
        {
            (fxHolder, fxRoot, holderSetted) = (holder, holder as IFXTrans, true);
            SetFXPos();
        }
        StartFX();
    }

    public override void StopFX()
    {
        base.StopFX();
        autoRecycle = true;
    }

    /// <summary>Goes where its holder is.</summary>
    public virtual void SetFXPos()
    {
        var place = fxRoot?.FXTrans ?? fxHolder!.Object;
        (Object.Position, Object.Rotation) = (place.Position, place.Rotation);
    }

    /// <summary>Goes back to the pool at once.</summary>
    public virtual void Recycle()
    {
        Clear();
        Object.SetActive(false);
        (fxHolder, fxRoot, holderSetted, autoRecycle, Size) = (null, null, false, false, 1);
    }

    protected override void OnLateUpdate()
    {
        if (autoRecycle && !IsPlaying())
            Recycle();
        else if (fxHolder.Alive() != null)
            SetFXPos();
        else if (holderSetted)
            Recycle();
    }
}
